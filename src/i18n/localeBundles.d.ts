/** Made by scripts/localeBundles.ts: two loaders for each locale that has texts, "de" and "de-rest". */
declare module 'virtual:locale-bundles' {
  type LocaleTables = import('./localeFiles').LocaleTables;
  const bundles: Record<string, (() => Promise<{ default: LocaleTables }>) | undefined>;
  export default bundles;
}
