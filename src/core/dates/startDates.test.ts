/*
 * Checks that locale and calendar settings made before the date library is loaded are applied once
 * a part with dates comes.
 */
import { expect, test, vi } from 'vitest';

// As in a build, where the date library is not there from the start.
vi.stubEnv('DEV', false);
/**
 * Imported only after the stub, because the module reads `DEV` once, while it loads.
 */
const { followBusinessCalendar, loadWithDates, startDates } = await import('./startDates');

test('a part that comes later shows dates in the locale and the time zone that were set before', async () => {
  await startDates('en_ZA');
  await followBusinessCalendar('Asia/Tokyo', 1);
  const { formatAsOfDate } = await loadWithDates(() => import('./formatDates'));
  // 23:05 UTC is 08:05 the next day in Tokyo.
  expect(formatAsOfDate('2025-03-05T23:05Z')).toBe('6 Mar, 08:05');
  await startDates('en');
  expect(formatAsOfDate('2025-03-05T23:05Z')).toBe('Mar 6, 8:05 AM');
});

test.each(['es_ES', 'fr_CA', 'ja', 'sv'])(
  '%s writes a short date that begins with the year with all its zeros',
  async (locale) => {
    await startDates(locale);
    const { moment } = await loadWithDates(() => import('./moment'));
    expect(moment('2026-02-03').format('l')).toBe('2026-02-03');
  },
);
