/*
 * Checks unit, word and rounding of the worked time.
 */
import { expect, test } from 'vitest';
import { formatWorkedDuration } from './formatWorkedDuration';

// 1500 minutes are 25 hours, and modulo 24 leaves 1.
test.each([
  [0, '0 min'],
  [59, '59 min'],
  [60, '1 hour'],
  [150, '2 hours'],
  [1500, '1 hour'],
])('%i worked minutes are %s', (minutes, shown) => {
  expect(formatWorkedDuration(minutes, { minutes: 'min', hour: 'hour', hours: 'hours' })).toBe(shown);
});
