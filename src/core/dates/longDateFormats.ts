const american = {
  LT: 'h:mm A',
  L: 'MM/DD/YYYY',
  ll: 'MMM D',
  '[llx]': 'MMMM D',
  lll: 'MMM D, YYYY',
  llll: 'ddd, MMM D',
};
const { LT, L, ...chinese } = american;
const dayFirst = {
  ...american,
  LT: 'HH:mm',
  L: 'YYYY-MM-DD',
  ll: 'D MMM',
  '[llx]': 'D MMMM',
  llll: 'ddd, D MMM',
};
const british = { ...dayFirst, L: 'DD/MM/YYYY', lll: 'D MMM, YYYY' };

/**
 * What screens mean by `format('ll')` and its like, where it differs from the date library's own data:
 * `ll` is the day without a year, `[llx]` the same with the full month, `lll` has the year, `llll` the weekday.
 */
export const LONG_DATE_FORMATS: Record<string, Record<string, string>> = {
  en: american,
  'en-us24': { ...american, LT: 'HH:mm' },
  'en-gb': british,
  'en-ie': british,
  'en-za': british,
  es: dayFirst,
  'fr-ca': dayFirst,
  'fr-fr': dayFirst,
  ga: dayFirst,
  ja: dayFirst,
  'zh-cn': chinese,
  'zh-tw': chinese,
};
