/*
 * Pins down that NaN equals itself and key order is ignored, while list order, the names of
 * undefined keys and the time of a date count.
 */
import { expect, test } from 'vitest';
import { isDeepEqual } from './isDeepEqual';

test.each([
  [{ a: 1, b: [Number.NaN, { c: null }] }, { b: [Number.NaN, { c: null }], a: 1 }, true],
  [{ a: undefined }, { b: undefined }, false],
  [[1, 2], [2, 1], false],
  [[], {}, false],
  [null, {}, false],
  [new Date(1), new Date(2), false],
])('%o and %o: %s', (a, b, isEqual) => {
  expect(isDeepEqual(a, b)).toBe(isEqual);
});
