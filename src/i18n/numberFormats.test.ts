/*
 * Checks that fixed decimals are cut from the written digits, while rounding works on the number
 * and evens out binary errors.
 */
import { expect, test } from 'vitest';
import { formatFixedDecimals, roundToTwoDecimals } from './numberFormats';

test.each([
  { value: 2.567, decimals: 2, text: '2.56' },
  { value: 3, decimals: 2, text: '3.00' },
  { value: '-1.5', decimals: 3, text: '-1.500' },
  { value: 1234.56, decimals: 1, text: '1234.5' },
  { value: 12.3456, decimals: 0, text: '12.3456' },
  { value: undefined, decimals: 2, text: '' },
])('$value with $decimals decimals is "$text"', ({ value, decimals, text }) => {
  expect(formatFixedDecimals(value, decimals)).toBe(text);
});

// 1.005 * 100 gives 100.49999999999999; fifteen digits make that 100.5, which rounds to 101 and so
// to 1.01.
test.each([
  { value: 1.005, rounded: 1.01 },
  { value: 10.075, rounded: 10.08 },
  { value: 2.5, rounded: 2.5 },
  { value: 0.1 + 0.2 - 0.3, rounded: 0 },
])('$value is about $rounded', ({ value, rounded }) => {
  expect(roundToTwoDecimals(value)).toBe(rounded);
});
