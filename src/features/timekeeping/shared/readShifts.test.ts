/*
 * Checks that `readShifts` drops deleted shifts and tidies the segments of those that it keeps.
 */
import { expect, test } from 'vitest';
import { readShifts } from './readShifts';

test('nobody is planned for a deleted shift', () => {
  const shifts = [
    { shiftId: 'early', businessId: 'pier', status: 'Deleted' },
    { shiftId: 'late', businessId: 'pier', status: 'Published' },
  ];
  expect(readShifts(shifts).map(({ shiftId }) => shiftId)).toEqual(['late']);
});

test('the parts of a shift begin when they were planned, also where the server sends that as text', () => {
  // The cast lets in what the type forbids: a null, which is left out, and a text offset, which
  // becomes the number 240.
  const segments = [null, { businessId: 'pier', offset: '240' }] as never;
  const [shift] = readShifts([{ shiftId: 'split', businessId: 'pier', shiftSegments: { segments } }]);
  expect(shift?.shiftSegments?.segments).toEqual([{ businessId: 'pier', offset: 240 }]);
});
