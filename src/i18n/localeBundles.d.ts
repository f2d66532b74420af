/** Made by scripts/localeBundles.ts: one loader for each locale that has texts. */
declare module 'virtual:locale-bundles' {
  type LocaleTables = import('./localeFiles').LocaleTables;
  const bundles: Record<string, (() => Promise<{ default: LocaleTables }>) | undefined>;
  export default bundles;
}
