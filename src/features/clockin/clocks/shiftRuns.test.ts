import { expect, test } from 'vitest';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { buildShiftRuns, findLastShift, measureWorkedMinutes } from './shiftRuns';

/** A punch of March 2026: "ShiftBegin 03T09:00". */
const punch = (text: string) => {
  const [clockType, time] = text.split(' ');
  return { clockType, clockTime: `2026-03-${time}-05:00` } as ClockRecord;
};

test.each([
  { before: [], end: ['ShiftEnd 03T17:00'], minutes: 450 },
  { before: [], end: [], minutes: 0 },
  // Somebody who has forgotten to clock out yesterday begins a new shift.
  { before: ['ShiftBegin 02T09:00', 'MealBreakBegin 02T12:00'], end: ['ShiftEnd 03T17:00'], minutes: 450 },
  // A transfer goes on with the shift, a later clock-in begins a new one.
  { before: [], end: ['ShiftEnd 03T15:00', 'ShiftBegin 03T15:00', 'ShiftEnd 03T17:00'], minutes: 450 },
  { before: [], end: ['ShiftEnd 03T15:00', 'ShiftBegin 03T15:00'], minutes: 0 },
  { before: [], end: ['ShiftEnd 03T15:00', 'ShiftBegin 03T16:00', 'ShiftEnd 03T17:00'], minutes: 60 },
])('after $before a day that ends with $end has $minutes minutes of work', ({ before, end, minutes }) => {
  const day = ['ShiftBegin 03T09:00', 'MealBreakBegin 03T12:00', 'MealBreakEnd 03T12:30', ...end];
  const runs = buildShiftRuns([...before, ...day].map(punch));
  expect(measureWorkedMinutes(findLastShift(runs))).toBe(minutes);
});
