/*
 * Checks which values `maskSecrets` hides, by field name or token shape.
 */
import { expect, test } from 'vitest';
import { maskSecrets } from './maskSecrets';

// The last row has a token's two dots, but doesn't start with `eyJ`.
test.each([
  [
    { clientSecret: 'abc', name: 'payroll' },
    { clientSecret: '***', name: 'payroll' },
  ],
  [{ records: [{ privateKey: 'abc' }] }, { records: [{ privateKey: '***' }] }],
  ['eyJhbGciOi.eyJzdWIi.c2ln', '***'],
  [{ result: 'eyJhbGciOi.eyJzdWIi.c2ln' }, { result: '***' }],
  ['eyes.and.ears are no token', 'eyes.and.ears are no token'],
])('%j is told as %j', (value, told) => {
  expect(maskSecrets(value)).toEqual(told);
});
