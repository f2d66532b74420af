import { expect, test } from 'vitest';
import { readShifts } from './readShifts';

test('nobody is planned for a deleted shift', () => {
  const shifts = [
    { shiftId: 'early', businessId: 'pier', status: 'Deleted' },
    { shiftId: 'late', businessId: 'pier', status: 'Published' },
  ];
  expect(readShifts(shifts).map(({ shiftId }) => shiftId)).toEqual(['late']);
});
