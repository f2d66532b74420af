import { resolve } from 'node:path';
import type { Plugin } from 'vite';

const CONTROL_IMPORT = /\bfrom\s*["']@mui\/(material|x-)/;
const CONTROL_THEME = resolve(import.meta.dirname, '../src/ui/theme/controlTheme.ts');

/** Vite plugin: the theme of the toolkit's controls comes with whatever file of ours imports one, and not before. */
export function controlThemes(): Plugin {
  return {
    name: 'control-themes',
    transform(code, id) {
      if (id.includes('/node_modules/') || id === CONTROL_THEME || !CONTROL_IMPORT.test(code))
        return undefined;
      return { code: `import ${JSON.stringify(CONTROL_THEME)};${code}`, map: null };
    },
  };
}
