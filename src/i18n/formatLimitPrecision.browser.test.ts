/*
 * Holds formatLimitPrecision to the browser's own en-US output with at most two decimals, from
 * tiny fractions to huge numbers.
 */
import { expect, test } from 'vitest';
import { formatLimitPrecision } from './numberFormats';

test.each([0, 7.5, -999, 1000, 1234.56, -1234567.8, 1.005, 12.345, 1e-7, 1e21])(
  '%d looks as the browser writes it',
  (value) => {
    expect(formatLimitPrecision(value)).toBe(value.toLocaleString('en-US', { maximumFractionDigits: 2 }));
  },
);
