/*
 * Checks that counts from 0 to 100 out of 100 come back unchanged and that 999 of 1000 is cut to
 * 99.
 */
import { expect, test } from 'vitest';
import { readPercentages } from './approvalRate';

test('every part of a hundred timesheets is that many percent', () => {
  const hourlyTotals = Array.from({ length: 101 }, (_, total) => total);
  expect(readPercentages({ totalTimesheets: 100, hourlyTotals })).toEqual(hourlyTotals);
  expect(readPercentages({ totalTimesheets: 1000, hourlyTotals: [999] })).toEqual([99]);
});
