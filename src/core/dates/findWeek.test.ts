/*
 * Holds findWeek, which does without the date library, against that library's own answer at
 * moments near a new year, a clock change or a change of day.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { findWeek } from './findWeek';
import { moment, setBusinessCalendar } from './moment';

afterEach(() => {
  vi.useRealTimers();
  setBusinessCalendar('UTC', 0);
});

test.each([
  { now: '2027-01-01T12:00:00Z', timeZone: 'America/New_York', firstDayOfWeek: 1 },
  { now: '2027-03-14T03:00:00Z', timeZone: 'America/Los_Angeles', firstDayOfWeek: 1 },
  { now: '2027-03-16T12:00:00Z', timeZone: 'America/New_York', firstDayOfWeek: 1 },
  { now: '2027-03-28T23:30:00Z', timeZone: 'Europe/Berlin', firstDayOfWeek: 2 },
  { now: '2027-11-03T01:00:00Z', timeZone: 'Pacific/Auckland', firstDayOfWeek: 7 },
])('the week around $now in $timeZone starts as the date library says', ({ now, ...calendar }) => {
  vi.setSystemTime(now);
  // The library's calendar counts days from 0 for Sunday, findWeek from 1.
  setBusinessCalendar(calendar.timeZone, calendar.firstDayOfWeek - 1);
  const startOfWeek = moment().startOf('week');
  const start = startOfWeek.toISOString();
  // `add` changes startOfWeek itself, so its start had to be written down before. In New York the
  // week of 16 March 2027 runs from 05:00 UTC to 04:00 UTC, as the clocks change on its first day.
  expect(findWeek(calendar)).toEqual([start, startOfWeek.add(7, 'days').toISOString()]);
});
