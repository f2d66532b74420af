/**
 * What is left to translate: `npm run texts` counts the texts for every language, `npm run texts de_DE` writes them out.
 */
import { languagePrefix, listLookupOrder, SUPPORTED_LANGUAGES } from '../src/i18n/languages.ts';
import { listNamespaces } from '../src/i18n/localeFiles.ts';
import { readTexts } from './localeTables.ts';

/** English and its two disguises need no translator. */
const NOT_TRANSLATED = ['en', 'xa', ''];

const english = [...readTexts('en')];
const [asked] = process.argv.slice(2);
const languages = SUPPORTED_LANGUAGES.filter((code) => !NOT_TRANSLATED.includes(languagePrefix(code)));
const lines = asked
  ? listMissingTexts(asked).map(([key, text]) => `${key}  ${text}`)
  : languages.map((code) => `${code.padEnd(8)}${listMissingTexts(code).length} texts left`);
// biome-ignore lint/suspicious/noConsole: the list is what the command is for.
console.log(lines.join('\n'));

/** A text that "de" has is there for "de_DE" too. */
function listMissingTexts(code: string) {
  const ownLanguages = listLookupOrder(code).filter((language) => language !== 'en');
  const translated = new Set(ownLanguages.flatMap((language) => [...readTexts(language).keys()]));
  const namespaces = listNamespaces(code);
  return english.filter(([key]) => namespaces.includes(key.split(':', 1)[0] ?? '') && !translated.has(key));
}
