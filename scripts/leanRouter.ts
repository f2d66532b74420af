import type { Plugin } from 'vite';

/**
 * Vite plugin: leaves out what no screen uses of the router, a seventh of it. The bundler keeps whatever a library makes
 * with a call when it starts, unless the call is marked as harmless, and whatever it names for the browser's tools.
 */
export const leanRouter = (): Plugin => ({
  name: 'lean-router',
  apply: 'build',
  transform: {
    filter: { id: /\/node_modules\/react-router\// },
    handler: (code) => ({
      code: code
        .replace(/(?<= = )(?=React\d*\.(createContext|forwardRef|memo)\()/g, '/* @__PURE__ */ ')
        .replace(/^\w+\.displayName = .*;$/gm, ''),
      map: null,
    }),
  },
});
