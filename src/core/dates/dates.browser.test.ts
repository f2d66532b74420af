/*
 * Checks the date library as screens get it: startDates brings the language, setBusinessCalendar
 * the time zone and the start of the week, and the zone data has to give the right clocks and
 * abbreviations.
 */
import { expect, test } from 'vitest';
import { moment, setBusinessCalendar } from './moment';
import { startDates } from './startDates';

// The spellings matter as much as the formats: "en_GB" and "en-GB" are one locale, "es_419" falls
// back to "es", and "en" with use24h changes the time only.
test.each([
  { locale: 'en', shown: '2:05 PM | 03/05/2025 | Mar 5 | March 5 | Mar 5, 2025 | Wed, Mar 5' },
  { locale: 'en', use24h: true, shown: '14:05 | 03/05/2025 | Mar 5 | March 5 | Mar 5, 2025 | Wed, Mar 5' },
  { locale: 'en_GB', shown: '14:05 | 05/03/2025 | 5 Mar | 5 March | 5 Mar, 2025 | Wed, 5 Mar' },
  { locale: 'en-GB', shown: '14:05 | 05/03/2025 | 5 Mar | 5 March | 5 Mar, 2025 | Wed, 5 Mar' },
  { locale: 'en_ZA', shown: '14:05 | 05/03/2025 | 5 Mar | 5 March | 5 Mar, 2025 | Wed, 5 Mar' },
  { locale: 'es_419', shown: '14:05 | 2025-03-05 | 5 mar. | 5 de marzo | 5 mar. 2025 | mié., 5 mar.' },
  { locale: 'fr_FR', shown: '14:05 | 2025-03-05 | 5 mars | 5 mars | 5 mars 2025 | mer. 5 mars' },
  { locale: 'ga_IE', shown: '14:05 | 2025-03-05 | 5 Márt | 5 Márta | 5 Márt 2025 | Céad 5 Márt' },
  { locale: 'zh_TW', shown: '14:05 | 2025/03/05 | 3月5日 | 3月5日 | 2025年3月5日 | 3月5日 週三' },
  { locale: 'ht_HT', shown: '14:05 | 05/03/2025 | 5 mas | 5 mas | 5 mas 2025 | mèk 5 mas' },
  { locale: 'lb', shown: '14:05 | 05.03.2025 | 5. Mrz. | 5. Mäerz | 5. Mrz. 2025 | Më., 5. Mrz.' },
  { locale: 'he_IL', shown: '14:05 | 05/03/2025 | 5 במרץ | 5 במרץ | 5 במרץ 2025 | ד׳, 5 במרץ' },
])('$locale writes dates as $shown', async ({ locale, use24h, shown }) => {
  await startDates(locale, use24h);
  // The text names no zone, so it is read as local time and the hour stays 14:05. `[llx]` is a
  // format, too, although brackets otherwise mark literal text: in English it gives "March 5".
  expect(moment('2025-03-05T14:05').format('LT | L | ll | [llx] | lll | llll')).toBe(shown);
});

test.each([
  { locale: 'de_DE', month: 'März' },
  { locale: 'no', month: 'mars' },
  { locale: 'pt_BR', month: 'março' },
])('$locale has its own words: $month', async ({ locale, month }) => {
  await startDates(locale);
  expect(moment('2025-03-05').format('MMMM')).toBe(month);
});

test('the business keeps its week start and time zone when the language changes', async () => {
  setBusinessCalendar('America/New_York', 3);
  const german = startDates('de');
  // The German call is still under way when the Japanese one starts. The language asked for last
  // has to win, whichever data arrives first.
  await Promise.all([german, startDates('ja')]);
  expect(moment.locale()).toBe('ja');
  // 14:05 UTC is 9:05 on a Wednesday in New York. Day 3, counted from 0 for Sunday, is Wednesday,
  // so the week began that midnight, at 05:00 UTC.
  expect(moment('2025-03-05T14:05Z').startOf('week').toISOString()).toBe('2025-03-05T05:00:00.000Z');
});

test.each([
  { zone: 'Europe/Paris', shown: '13:00 CET, 14:00 CEST' },
  { zone: 'US/Eastern', shown: '07:00 EST, 08:00 EDT' },
  { zone: 'Asia/Calcutta', shown: '17:30 IST, 17:30 IST' },
  { zone: 'Australia/Lord_Howe', shown: '23:00 +11, 22:30 +1030' },
])('12:00 UTC is $shown in $zone, in winter and in summer', ({ zone, shown }) => {
  // Lord Howe moves its clocks by half an hour, and January is its summer: 12:00 UTC is 23:00 at
  // +11, and in July 22:30 at +10:30.
  const times = ['2026-01-15T12:00Z', '2026-07-15T12:00Z'].map((time) => moment(time).tz(zone));
  expect(times.map((time) => time.format('HH:mm z')).join(', ')).toBe(shown);
  // A zone keeps the name it was asked by, even an old one such as "US/Eastern".
  expect(times[0]?.tz()).toBe(zone);
});
