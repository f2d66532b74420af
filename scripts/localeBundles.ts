import type { Plugin } from 'vite';
import { SUPPORTED_LANGUAGES } from '../src/i18n/languages.ts';
import { listLocaleFiles, readLocaleTables } from './localeTables.ts';

const LIST = 'virtual:locale-bundles';
/** How the module of a locale begins. Its file is called after the end: "all-texts-de". */
const WHOLE = `${LIST}/all-texts-`;

/** Vite plugin: makes one chunk of each locale, so that all texts of a language arrive in one fetch. */
export function localeBundles(): Plugin {
  return {
    name: 'locale-bundles',
    resolveId: (id) => (id.startsWith(LIST) ? `\0${id}` : undefined),
    load(id) {
      if (id === `\0${LIST}`) return writeList();
      if (!id.startsWith(`\0${WHOLE}`)) return undefined;
      const code = id.slice(WHOLE.length + 1);
      for (const file of listLocaleFiles(code)) this.addWatchFile(file);
      // Phones read a JSON text faster than the same tables as code.
      return `export default JSON.parse(${JSON.stringify(JSON.stringify(readLocaleTables(code)))})`;
    },
  };
}

function writeList() {
  const codes = SUPPORTED_LANGUAGES.filter((code) => listLocaleFiles(code).length > 0);
  const loaders = codes.map((code) => `${code}: () => import('${WHOLE}${code}')`);
  return `export default { ${loaders.join(', ')} }`;
}
