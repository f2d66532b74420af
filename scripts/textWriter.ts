import { listLookupOrder } from '../src/i18n/languages.ts';
import { SHOWN_AS_THEMSELVES } from './findTextKeys.ts';
import { readTexts } from './localeTables.ts';

/**
 * Writes a part's texts in one language, by namespace. What the language lacks comes from those that lend it their
 * texts, so that one file is enough.
 */
export function textWriter(code: string) {
  const texts = new Map([...listLookupOrder(code)].reverse().flatMap((language) => [...readTexts(language)]));
  for (const word of SHOWN_AS_THEMSELVES) texts.set(word, word.slice(word.indexOf(':') + 1));
  return (keys: Iterable<string>) => {
    const tables: Record<string, Record<string, string>> = {};
    for (const key of [...keys].flatMap((asked) => findKeys(asked, texts))) {
      const [namespace = '', path = ''] = key.split(/:(.*)/s);
      tables[namespace] = { ...tables[namespace], [path]: texts.get(key) ?? '' };
    }
    return tables;
  };
}

/** A text has a twin for other counts than one; a key that ends in a value of the data has as many texts as values. */
function findKeys(asked: string, texts: Map<string, string>) {
  const [start = '', ...values] = asked.split('${');
  if (values.length) return [...texts.keys()].filter((key) => key.startsWith(start));
  return [asked, `${asked}_plural`].filter((key) => texts.has(key));
}
