/*
 * Pins down which typed texts are corrected, kept or refused.
 */
import { expect, test } from 'vitest';
import { readTypedHours } from './readTypedHours';

// The last digit goes down to 5 or 0; undefined means refused.
test.each([
  ['1.27', '1.25'],
  ['1.23', '1.20'],
  ['1,5', '1.5'],
  ['.5', '0.5'],
  ['', ''],
  ['1.255', undefined],
  ['-1', undefined],
  ['1e', undefined],
])('"%s" becomes %s', (typed, hours) => {
  expect(readTypedHours(typed)).toBe(hours);
});
