/** The date locales that screens can show, with the library's data for them. English is built in. */
export const DATE_LOCALES: Record<string, (() => Promise<unknown>) | undefined> = {
  cs: () => import('moment/dist/locale/cs'),
  da: () => import('moment/dist/locale/da'),
  de: () => import('moment/dist/locale/de'),
  el: () => import('moment/dist/locale/el'),
  en: undefined,
  'en-gb': () => import('moment/dist/locale/en-gb'),
  'en-ie': () => import('moment/dist/locale/en-ie'),
  'en-us24': undefined,
  'en-za': undefined,
  es: () => import('moment/dist/locale/es'),
  et: () => import('moment/dist/locale/et'),
  fi: () => import('moment/dist/locale/fi'),
  fr: () => import('moment/dist/locale/fr'),
  'fr-ca': () => import('moment/dist/locale/fr-ca'),
  'fr-fr': () => import('moment/dist/locale/fr'),
  ga: () => import('moment/dist/locale/ga'),
  he: () => import('moment/dist/locale/he'),
  hr: () => import('moment/dist/locale/hr'),
  ht: () => import('./haitian'),
  hu: () => import('moment/dist/locale/hu'),
  it: () => import('moment/dist/locale/it'),
  ja: () => import('moment/dist/locale/ja'),
  ko: () => import('moment/dist/locale/ko'),
  lb: () => import('moment/dist/locale/lb'),
  lt: () => import('moment/dist/locale/lt'),
  lv: () => import('moment/dist/locale/lv'),
  ms: () => import('moment/dist/locale/ms'),
  nl: () => import('moment/dist/locale/nl'),
  no: () => import('moment/dist/locale/nb'),
  pl: () => import('moment/dist/locale/pl'),
  pt: () => import('moment/dist/locale/pt'),
  'pt-br': () => import('moment/dist/locale/pt-br'),
  ru: () => import('moment/dist/locale/ru'),
  sv: () => import('moment/dist/locale/sv'),
  th: () => import('moment/dist/locale/th'),
  tr: () => import('moment/dist/locale/tr'),
  vi: () => import('moment/dist/locale/vi'),
  'zh-cn': () => import('moment/dist/locale/zh-cn'),
  'zh-tw': () => import('moment/dist/locale/zh-tw'),
};

/**
 * The date library's name for a host's locale: "en-gb" for "en_GB" or "en-GB", "en-us24" for English with 24
 * hours, and English for one without data.
 */
export function nameDateLocale(locale: string, use24h: boolean) {
  if (locale === 'en' && use24h) return 'en-us24';
  return findDateLocale(locale.replace('_', '-').toLowerCase());
}

/** The name itself, or the nearest shorter one that has data: "es" for "es-419". */
function findDateLocale(name: string): string {
  if (Object.hasOwn(DATE_LOCALES, name)) return name;
  const end = name.lastIndexOf('-');
  return end > 0 ? findDateLocale(name.slice(0, end)) : 'en';
}
