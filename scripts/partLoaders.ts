import { createHash } from 'node:crypto';
import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { SUPPORTED_LANGUAGES } from '../src/i18n/languages.ts';
import { findParts, LATE_IMPORT, namePart, type Part } from './findParts.ts';
import { listLocaleFiles } from './localeTables.ts';
import { textWriter } from './textWriter.ts';

const TEXTS = '\0virtual:text-parts';
const DATES = 'src/core/dates/moment';
const TEXT_LOADER = resolve(import.meta.dirname, '../src/i18n/startTexts.ts');
const DATE_LOADER = resolve(import.meta.dirname, '../src/core/dates/startDates.ts');

/**
 * Vite plugin: in a build, every `import('./Screen')` also brings what the screen needs before it is drawn: the texts
 * that it asks for, in the page's language, and the date library when it shows dates. What a screen needs is read from its code.
 * Development and tests do without: they have all texts, and dates from the start.
 */
export function partLoaders(): Plugin {
  let parts = new Map<string, Part>();
  let texts: [file: string, content: string][] = [];
  let folder = '';
  return {
    name: 'part-loaders',
    configResolved({ command }) {
      if (command !== 'build') return;
      parts = findParts();
      texts = writeTexts(parts);
      folder = nameFolder(texts);
    },
    resolveId: (id) => (`\0${id}` === TEXTS ? TEXTS : undefined),
    load(id) {
      if (id !== TEXTS) return undefined;
      const languages = texts.length ? listWrittenLanguages() : [];
      return `export const folder = '${folder}', languages = ${JSON.stringify(languages)}`;
    },
    transform(code, id) {
      if (id === DATE_LOADER) return undefined;
      const loaders = new Set<string>();
      const result = code.replace(LATE_IMPORT, (load, _, path) => {
        const name = namePart(path);
        const part = parts.get(name);
        let call = load;
        if (part?.files.has(DATES)) {
          loaders.add(`import { loadWithDates } from ${JSON.stringify(DATE_LOADER)};`);
          call = `loadWithDates(() => ${call})`;
        }
        if (part?.textKeys.size) {
          loaders.add(`import { loadWithTexts } from ${JSON.stringify(TEXT_LOADER)};`);
          call = `loadWithTexts('${name}', () => ${call})`;
        }
        return call;
      });
      return loaders.size ? { code: [...loaders, result].join(''), map: null } : undefined;
    },
    generateBundle() {
      for (const [file, source] of texts) {
        this.emitFile({ type: 'asset', fileName: `assets/${folder}/${file}`, source });
      }
    },
  };
}

const listWrittenLanguages = () => SUPPORTED_LANGUAGES.filter((code) => listLocaleFiles(code).length > 0);

function writeTexts(parts: Map<string, Part>) {
  const partsWithTexts = [...parts].filter(([, { textKeys }]) => textKeys.size);
  return listWrittenLanguages().flatMap((code) => {
    const write = textWriter(code);
    return partsWithTexts.map(([name, { textKeys }]): [string, string] => [
      `${code}/${name}.json`,
      JSON.stringify(write(textKeys)),
    ]);
  });
}

/** Changes with any of the texts, so that a phone may keep the files for good. */
const nameFolder = (texts: unknown) =>
  `texts-${createHash('sha256').update(JSON.stringify(texts)).digest('hex').slice(0, 8)}`;
