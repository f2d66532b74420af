import { expect, test } from 'vitest';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { buildShiftRuns, measureWorkedMinutes } from './shiftRuns';

/** A punch of March 2026: "ShiftBegin 03T09:00". */
const punch = (text: string) => {
  const [clockType, time] = text.split(' ');
  return { clockType, clockTime: `2026-03-${time}-05:00` } as ClockRecord;
};

test.each([
  { before: [], end: ['ShiftEnd 03T17:00'], minutes: 450 },
  { before: [], end: [], minutes: 0 },
  // Who forgot to come back and to clock out yesterday begins anew.
  { before: ['ShiftBegin 02T09:00', 'MealBreakBegin 02T12:00'], end: ['ShiftEnd 03T17:00'], minutes: 450 },
])('after $before a day that ends with $end has $minutes minutes of work', ({ before, end, minutes }) => {
  const day = ['ShiftBegin 03T09:00', 'MealBreakBegin 03T12:00', 'MealBreakEnd 03T12:30', ...end];
  const run = buildShiftRuns([...before, ...day].map(punch)).at(-1);
  expect(run && measureWorkedMinutes(run)).toBe(minutes);
});
