import type { Plugin } from 'vite';

/** The library's pattern, in two parts: all names of attributes, and how others begin. */
const PATTERN = /\/\^\(\((?<names>[\w|]+)\)\|(?<others>.+)\)\$\/;/;

/**
 * Vite plugin: styled elements look up which properties are attributes. The library matches them with a pattern of 400 names,
 * which a slow phone compiles for 20 ms before it can draw anything.
 */
export function attributeNames(): Plugin {
  let isReplaced = false;
  return {
    name: 'attribute-names',
    apply: 'build',
    transform: {
      filter: { id: /\/node_modules\/@emotion\/is-prop-valid\// },
      handler(code) {
        const { names, others } = PATTERN.exec(code)?.groups ?? {};
        if (!names) return undefined;
        isReplaced = true;
        const lookUp = `{
          names: new Set('${names}'.split('|')),
          test(name) { return this.names.has(name) || /^${others}$/.test(name); },
        };`;
        return { code: code.replace(PATTERN, () => lookUp), map: null };
      },
    },
    generateBundle() {
      if (!isReplaced) this.error('The pattern has changed: see scripts/attributeNames.ts');
    },
  };
}
