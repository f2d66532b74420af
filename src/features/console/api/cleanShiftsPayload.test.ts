/*
 * Checks which fields a shift loses on its way to the server, and that `keep` holds them back.
 */
import { expect, test } from 'vitest';
import { cleanShiftsPayload } from './cleanShiftsPayload';

const shift = { id: 's', notes: 'n', breaks: [], workerKey: { memberId: 'm', name: 'Jo' } };

test.each([
  { keep: undefined, cleaned: { id: 's', workerKey: { memberId: 'm' } } },
  { keep: ['notes', 'workerKey'], cleaned: { id: 's', notes: 'n', workerKey: shift.workerKey } },
])('a shift is sent short, but for $keep', ({ keep, cleaned }) => {
  expect(cleanShiftsPayload([shift, { id: 't' }], keep)).toEqual([cleaned, { id: 't' }]);
  // Cleaning must leave the caller's own shift untouched.
  expect(shift.notes).toBe('n');
});
