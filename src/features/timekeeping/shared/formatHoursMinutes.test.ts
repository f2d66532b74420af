/*
 * Checks that zero and null show as a dash, and that -5 minutes keep their sign although their
 * hours are 0.
 */
import { expect, test } from 'vitest';
import { formatHoursMinutes } from './formatHoursMinutes';

test.each([
  { minutes: 0, shown: '-' },
  { minutes: null, shown: '-' },
  { minutes: 59, shown: '0:59' },
  { minutes: 450, shown: '7:30' },
  { minutes: -5, shown: '-0:05' },
  { minutes: -90, shown: '-1:30' },
])('$minutes minutes show as $shown', ({ minutes, shown }) => {
  expect(formatHoursMinutes(minutes)).toBe(shown);
});
