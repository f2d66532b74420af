/*
 * Checks the points still to go, among them that decimals are cut: 20 - 12.345 is 7.655 and gives
 * "7.65", not "7.66".
 */
import { expect, test } from 'vitest';
import { formatMissingPoints } from './formatMissingPoints';

test.each([
  { needed: 20, current: 12.345, missing: '7.65' },
  { needed: 0.3, current: 0.1, missing: '0.20' },
  { needed: 20, current: 25, missing: '0.00' },
  { needed: 20, current: undefined, missing: '20.00' },
])('$current of $needed points: $missing to go', ({ needed, current, missing }) => {
  expect(formatMissingPoints(needed, current)).toBe(missing);
});
