import { readFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { listLookupOrder } from '../src/i18n/languages.ts';
import { findTextKeys, SHOWN_AS_THEMSELVES } from './findTextKeys.ts';
import { readTexts } from './localeTables.ts';
import { listSourceFiles } from './sourceFiles.ts';

const IMPORT = /^(?:import|export)\s(?!type\s)(?:[^;'"]*\sfrom\s)?'(\.[^']+)'/gm;
/** What a file imports on demand. A type that is named in place looks alike: `import('./feed').Post`. */
export const LATE_IMPORT = /\bimport\((['"])(\.[^'"]+)\1\)(?!\.[A-Z])/g;

/** A part of the program comes on demand, with all that its file imports. It is called like the file. */
export const namePart = (path: string) => basename(path).replace(/\.tsx?$/, '');

/** The keys of the texts that each part of the program asks for. Parts that share a name share their texts. */
export function findTextParts(folder = 'src') {
  const files = new Map(listSourceFiles(folder).map((file) => [dropEnding(file), readSource(file)]));
  const parts = new Map<string, Set<string>>();
  for (const path of [...files.values()].flatMap(({ lateImports }) => lateImports)) {
    const keys = [...listWithImports(path, files)].flatMap((file) => files.get(file)?.keys ?? []);
    if (keys.length) parts.set(namePart(path), new Set([...(parts.get(namePart(path)) ?? []), ...keys]));
  }
  return parts;
}

type Files = Map<string, ReturnType<typeof readSource>>;

function readSource(file: string) {
  const code = readFileSync(file, 'utf8');
  const resolve = (path = '') => dropEnding(join(dirname(file), path));
  return {
    keys: findTextKeys(code),
    imports: [...code.matchAll(IMPORT)].map(([, path]) => resolve(path)),
    lateImports: [...code.matchAll(LATE_IMPORT)].map(([, , path]) => resolve(path)),
  };
}

const dropEnding = (file: string) => file.replace(/\.tsx?$/, '');

function listWithImports(path: string, files: Files, found = new Set<string>()) {
  if (found.has(path)) return found;
  found.add(path);
  for (const next of files.get(path)?.imports ?? []) listWithImports(next, files, found);
  return found;
}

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
