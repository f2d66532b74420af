type Formats = Record<string, string>;

/** The day without a year, the same with the full month, with the year, and with the weekday. */
const days = (ll: string, llx: string, lll: string, llll: string): Formats => ({
  ll,
  '[llx]': llx,
  lll,
  llll,
});

const american: Formats = {
  LT: 'h:mm A',
  L: 'MM/DD/YYYY',
  ...days('MMM D', 'MMMM D', 'MMM D, YYYY', 'ddd, MMM D'),
};
const british: Formats = {
  ...american,
  LT: 'HH:mm',
  L: 'DD/MM/YYYY',
  ...days('D MMM', 'D MMMM', 'D MMM, YYYY', 'ddd, D MMM'),
};
const dayFirst = days('D MMM', 'D MMMM', 'D MMM YYYY', 'ddd D MMM');
const dayFirstWithComma = { ...dayFirst, llll: 'ddd, D MMM' };
const dayWithPoint = days('D. MMM', 'D. MMMM', 'D. MMM YYYY', 'ddd, D. MMM');
const dayWithPointOnly = { ...dayWithPoint, llll: 'ddd D. MMM' };
/** `l` is written out, because the date library would shorten `L` to "2026-2-22". */
const yearFirst = { L: 'YYYY-MM-DD', l: 'YYYY-MM-DD' };
/** Times and dates as the company writes them in some languages. */
const iso = { LT: 'HH:mm', ...yearFirst };
const portuguese = days('D [de] MMM', 'D [de] MMMM', 'D [de] MMM [de] YYYY', 'ddd, D [de] MMM');
const chinese = days('M月D日', 'M月D日', 'YYYY年M月D日', 'M月D日 ddd');

/**
 * What screens mean by `format('ll')` and its like: `ll` is the day without a year, `[llx]` the same with the full
 * month, `lll` has the year, `llll` the weekday. The date library's own formats are longer.
 */
export const LONG_DATE_FORMATS: Record<string, Formats> = {
  en: american,
  'en-us24': { ...american, LT: 'HH:mm' },
  'en-gb': british,
  'en-ie': british,
  'en-za': british,
  cs: days('D. M.', 'D. MMMM', 'D. M. YYYY', 'ddd D. M.'),
  da: dayWithPointOnly,
  de: dayWithPoint,
  el: dayFirst,
  es: { ...iso, ...days('D MMM', 'D [de] MMMM', 'D MMM YYYY', 'ddd, D MMM') },
  et: dayWithPoint,
  fi: days('D.M.', 'D. MMMM[ta]', 'D.M.YYYY', 'ddd D.M.'),
  fr: dayFirst,
  'fr-ca': { ...iso, ...dayFirst },
  'fr-fr': { ...iso, ...dayFirst },
  ga: { ...iso, ...dayFirst },
  he: days('D [ב]MMM', 'D [ב]MMMM', 'D [ב]MMM YYYY', 'ddd, D [ב]MMM'),
  ht: dayFirst,
  hr: days('D. MMM', 'Do MMMM', 'D. MMM YYYY.', 'ddd, D. MMM'),
  hu: days('MMM D.', 'MMMM D.', 'YYYY. MMM D.', 'MMM D., ddd'),
  it: dayFirst,
  ja: { ...iso, ...chinese, llll: 'M月D日(ddd)' },
  ko: days('M월 D일', 'M월 D일', 'YYYY년 M월 D일', 'M월 D일 (ddd)'),
  lb: { ...dayWithPoint, LT: 'HH:mm' },
  lt: days('MM-DD', 'MMMM D [d.]', 'YYYY-MM-DD', 'MM-DD, ddd'),
  lv: days('D. MMM', 'D. MMMM', 'YYYY. [g.] D. MMM', 'ddd, D. MMM'),
  ms: dayFirstWithComma,
  nl: dayFirst,
  no: dayWithPointOnly,
  pl: dayFirstWithComma,
  pt: portuguese,
  'pt-br': portuguese,
  ru: dayFirstWithComma,
  sv: { ...yearFirst, ...dayFirst },
  th: dayFirst,
  tr: days('D MMM', 'D MMMM', 'D MMM YYYY', 'D MMM ddd'),
  vi: days('D [thg] M', 'D MMMM', 'D [thg] M, YYYY', 'ddd, D [thg] M'),
  'zh-cn': chinese,
  'zh-tw': chinese,
};
