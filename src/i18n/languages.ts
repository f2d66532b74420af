/** Those that may have texts of their own. A host may set any other code: its texts come from its fallbacks. */
export const SUPPORTED_LANGUAGES = `
  _ cs da de de_DE el_GR en en_GB en_IE en_ZA es_419 es_ES et fi fr_CA fr_FR ga_IE he_IL hr ht_HT hu it ja ko
  lb lt lv ms nl no pl pt pt_BR ru ru_RU sv th_TH tr_TR vi_VN xa zh_CN zh_TW
`
  .trim()
  .split(/\s+/);

/** Those with a translator. "xa" is English in disguise, for tests; "de" and "ru_RU" serve "de_DE" and "ru", too. */
export const TRANSLATED_LOCALES = SUPPORTED_LANGUAGES.filter((code) => !/^(_|en.*|xa|de_DE|ru)$/.test(code));

/** "pt" for "pt_BR", "en" for "en", nothing for "_" or for no code at all. */
export const languagePrefix = (code = '') => code.split(/[_-]/, 1)[0] ?? '';

/** The languages that lend their texts to a language, in the order in which they are asked. */
export function resolveFallbackLanguages(code?: string): string[] {
  if (!code || code === 'en') return ['en'];
  if (code === 'en_GB') return ['en_GB', 'en'];
  const name = normalizeCode(code);
  // A code in another spelling, such as "de-de", also gets the texts of "de_DE".
  if (name !== code) return listLookupOrder(name);
  const prefix = languagePrefix(name);
  return [...SUPPORTED_LANGUAGES.filter((language) => languagePrefix(language) === prefix), 'en'];
}

/** Where a text is looked for: the language itself first, then its fallbacks, each once. */
export function listLookupOrder(code: string): string[] {
  return [...new Set([code, ...resolveFallbackLanguages(code)])];
}

/** "en-ie" counts as "en_IE"; a code without a region stays as it is. */
function normalizeCode(code: string) {
  return code.replace(
    /^([a-z\d]{2,})[_-]([a-z\d]{2,})/i,
    (_, language: string, region: string) => `${language.toLowerCase()}_${region.toUpperCase()}`,
  );
}
