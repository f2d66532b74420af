import type { Plugin } from 'vite';
import { SUPPORTED_LANGUAGES } from '../src/i18n/languages.ts';
import { FIRST_NAMESPACES } from '../src/i18n/localeFiles.ts';
import { listLocaleFiles, readLocaleTables } from './localeTables.ts';

const LIST = 'virtual:locale-bundles';

/** Vite plugin: makes two chunks of each locale, the texts that come first and all the others. */
export function localeBundles(): Plugin {
  return {
    name: 'locale-bundles',
    resolveId: (id) => (id.startsWith(LIST) ? `\0${id}` : undefined),
    load(id) {
      if (id === `\0${LIST}`) return writeList();
      if (!id.startsWith(`\0${LIST}/`)) return undefined;
      const [code = '', isRest] = id.slice(LIST.length + 2).split('-rest');
      for (const file of listLocaleFiles(code)) this.addWatchFile(file);
      const tables = Object.entries(readLocaleTables(code)).filter(
        ([namespace]) => FIRST_NAMESPACES.includes(namespace) === (isRest === undefined),
      );
      // Phones read a JSON text faster than the same tables as code.
      return `export default JSON.parse(${JSON.stringify(JSON.stringify(Object.fromEntries(tables)))})`;
    },
  };
}

function writeList() {
  const codes = SUPPORTED_LANGUAGES.filter((code) => listLocaleFiles(code).length > 0);
  const loaders = codes
    .flatMap((code) => [code, `${code}-rest`])
    .map((name) => `'${name}': () => import('${LIST}/${name}')`);
  return `export default { ${loaders.join(', ')} }`;
}
