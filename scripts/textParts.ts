import { createHash } from 'node:crypto';
import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { SUPPORTED_LANGUAGES } from '../src/i18n/languages.ts';
import { findTextParts, LATE_IMPORT, namePart, textWriter } from './findTextParts.ts';
import { listLocaleFiles } from './localeTables.ts';

const LIST = '\0virtual:text-parts';
const LOADER = resolve(import.meta.dirname, '../src/i18n/startTexts.ts');

/**
 * Vite plugin: in a build, every `import('./Screen')` also brings the texts that the screen asks for, in the page's
 * language. It finds them by itself. Development and tests do without: they have whole tables.
 */
export function textParts(): Plugin {
  let parts = new Map<string, Set<string>>();
  let files: [name: string, content: string][] = [];
  return {
    name: 'text-parts',
    configResolved({ command }) {
      if (command !== 'build') return;
      parts = findTextParts();
      files = writeFiles(parts);
    },
    resolveId: (id) => (`\0${id}` === LIST ? LIST : undefined),
    load(id) {
      if (id !== LIST) return undefined;
      const languages = files.length ? listWrittenLanguages() : [];
      return `export const folder = '${nameFolder(files)}', languages = ${JSON.stringify(languages)}`;
    },
    transform(code) {
      const withTexts = code.replace(LATE_IMPORT, (load, _, path) =>
        parts.has(namePart(path)) ? `loadWithTexts('${namePart(path)}', () => ${load})` : load,
      );
      if (withTexts === code) return undefined;
      return { code: `import { loadWithTexts } from ${JSON.stringify(LOADER)};${withTexts}`, map: null };
    },
    generateBundle() {
      for (const [name, source] of files) {
        this.emitFile({ type: 'asset', fileName: `assets/${nameFolder(files)}/${name}`, source });
      }
    },
  };
}

const listWrittenLanguages = () => SUPPORTED_LANGUAGES.filter((code) => listLocaleFiles(code).length > 0);

function writeFiles(parts: Map<string, Set<string>>) {
  return listWrittenLanguages().flatMap((code) => {
    const write = textWriter(code);
    return [...parts].map(([name, keys]): [string, string] => [
      `${code}/${name}.json`,
      JSON.stringify(write(keys)),
    ]);
  });
}

/** Changes with any of the texts, so that a phone may keep the files for good. */
const nameFolder = (files: unknown) =>
  `texts-${createHash('sha256').update(JSON.stringify(files)).digest('hex').slice(0, 8)}`;
