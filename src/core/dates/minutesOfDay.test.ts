/*
 * Checks in New York that minutes and moments convert both ways across the days when the clocks
 * change, and what becomes of times that the clocks skip.
 */
import { expect, test } from 'vitest';
import { getMinutesOfDay, setMinutesOfDay } from './minutesOfDay';
import { moment } from './moment';

// 570 is 9:30 EDT, so 13:30 UTC; adding 570 minutes to that midnight, 05:00 UTC, would give 14:30.
test.each([
  { day: '2026-03-08', minutes: 570, utc: '2026-03-08T13:30:00.000Z' },
  { day: '2026-03-07', minutes: 1440 + 570, utc: '2026-03-08T13:30:00.000Z' },
  { day: '2026-03-08', minutes: 1440 + 570, utc: '2026-03-09T13:30:00.000Z' },
  { day: '2026-03-09', minutes: -5, utc: '2026-03-09T03:55:00.000Z' },
  { day: '2026-11-01', minutes: 570, utc: '2026-11-01T14:30:00.000Z' },
  { day: '2026-11-01', minutes: 1440, utc: '2026-11-02T05:00:00.000Z' },
])('minute $minutes of $day is the same when the clocks change', ({ day, minutes, utc }) => {
  const midnight = moment.tz(day, 'America/New_York');
  const time = setMinutesOfDay(midnight, minutes);
  expect(time.toISOString()).toBe(utc);
  expect(getMinutesOfDay(time, midnight)).toBe(minutes);
});

// 2:00 and 2:30 don't exist that night, so both become 3:00 EDT, the same moment as minute 180.
test.each([120, 150, 180])(
  'minute %d of a night that skips an hour is when the clocks go forward',
  (minutes) => {
    const time = setMinutesOfDay(moment.tz('2026-03-08', 'America/New_York'), minutes);
    expect(time.toISOString()).toBe('2026-03-08T07:00:00.000Z');
  },
);
