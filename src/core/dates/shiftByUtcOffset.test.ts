/*
 * Checks the shift for zones ahead of, behind and at UTC.
 */
import { expect, test } from 'vitest';
import { moment, setBusinessCalendar } from './moment';
import { shiftByUtcOffset } from './shiftByUtcOffset';

// Midnight in Athens is 22:00 UTC the day before, and its 120 minutes of offset bring it to 00:00.
test.each([
  { timeZone: 'Europe/Athens', utc: '2025-03-03T00:00:00.000Z' },
  { timeZone: 'America/New_York', utc: '2025-03-03T05:00:00.000Z' },
  { timeZone: 'UTC', utc: '2025-03-03T00:00:00.000Z' },
])('the start of a Monday in $timeZone is sent as $utc', ({ timeZone, utc }) => {
  setBusinessCalendar(timeZone, 1);
  const weekStart = moment('2025-03-03T00:00');
  expect(shiftByUtcOffset(weekStart).toISOString()).toBe(utc);
  // A value in UTC mode has offset 0, so it must be read in the business's zone first.
  expect(shiftByUtcOffset(weekStart.clone().utc()).toISOString()).toBe(utc);
  expect(weekStart.format('HH:mm')).toBe('00:00');
});
