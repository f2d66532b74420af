import { resolve } from 'node:path';
import type { Plugin, Rolldown } from 'vite';

const OURS = resolve(import.meta.dirname, '../src/loading/importPart.ts');
/** What the bundler hands to its helper beside the import: the files that the part needs, and who imports it. */
const ARGUMENTS = /\),__vite__mapDeps\(\[[\d,]+\]\),import\.meta\.url\)/;

/**
 * Puts our `importPart` in the place of the bundler's own helper, and tells it all files that a part needs, but for those with
 * which the page and the file that imports the part have started.
 */
export function preloadHelper(): Plugin {
  let bundle: Rolldown.OutputBundle = {};
  let isInPlace = false;

  function listWithImports(file: string, found = new Set<string>()) {
    const chunk = bundle[file];
    if (found.has(file) || chunk?.type !== 'chunk') return found;
    found.add(file);
    for (const imported of chunk.imports) listWithImports(imported, found);
    return found;
  }

  function listNeeded(file: string, _: string[], { hostId }: { hostId: string }) {
    const there = listWithImports(hostId, listWithImports('assets/main.js'));
    return [...listWithImports(file)].filter((name) => !there.has(name));
  }

  return {
    name: 'preload-helper',
    apply: 'build',
    enforce: 'pre',
    config: () => ({ build: { modulePreload: { polyfill: false, resolveDependencies: listNeeded } } }),
    load(id) {
      if (id !== '\0vite/preload-helper.js') return undefined;
      isInPlace = true;
      return [
        `import { importPart } from ${JSON.stringify(OURS)};`,
        'export const __vitePreload = importPart;',
        'export const __vitePreloadThunk = (...part) => importPart(...part).then((run) => run?.());',
      ].join('\n');
    },
    generateBundle: {
      order: 'pre',
      handler(_, files) {
        bundle = files;
      },
    },
    writeBundle(_, files) {
      const isCalled = Object.values(files).some(
        (file) => file.type === 'chunk' && ARGUMENTS.test(file.code),
      );
      if (!isInPlace || !isCalled)
        this.error('The bundler calls its helper in another way: see scripts/preloadHelper.ts');
    },
  };
}
