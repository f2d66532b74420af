import { resolve } from 'node:path';
import type { Plugin } from 'vite';

const OURS = resolve(import.meta.dirname, '../src/core/platform/importPart.ts');

/** Puts our `importPart` in the place of the bundler's own helper, which looks at each file and at the whole page in turn. */
export const preloadHelper = (): Plugin => ({
  name: 'preload-helper',
  apply: 'build',
  enforce: 'pre',
  load: (id) =>
    id === '\0vite/preload-helper.js'
      ? [
          `import { importPart } from ${JSON.stringify(OURS)};`,
          'export const __vitePreload = importPart;',
          'export const __vitePreloadThunk = (...part) => importPart(...part).then((run) => run?.());',
        ].join('\n')
      : undefined,
});
