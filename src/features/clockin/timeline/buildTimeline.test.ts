/*
 * Checks buildTimeline with short made-up runs: one that is still going on with a plan, one that
 * is over and one that has only begun.
 */
import { expect, test } from 'vitest';
import type { ClockRecord, ClockType } from '../../timekeeping/shared/clockRecords';
import { buildTimeline } from './buildTimeline';

/**
 * The index serves as the clock time, so an expected time names a position in the run: time 2 is
 * the third punch.
 */
const run = (...types: ClockType[]) =>
  types.map((clockType, index) => ({ clockType, clockTime: index, cashTipAmount: 0 }) as ClockRecord);

test('a shift that goes on shows what is planned', () => {
  // The meal break has no end punch, so its end takes the planned '5'.
  const plan = { progressive: true, currentShiftPlannedEndTime: 9, currentBreakPlannedEndTime: '5' };
  const { breaks, clockOut, tips } = buildTimeline(run('ShiftBegin', 'MealBreakBegin'), plan);
  expect(breaks).toMatchObject([
    { begin: { time: 1 }, end: { clockType: 'MealBreakEnd', time: '5', isPlanned: true } },
  ]);
  expect(clockOut).toMatchObject({ time: 9, isPlanned: true });
  expect(tips).toBeUndefined();
});

test('a run that is over shows its punches, and one that has just begun only the first', () => {
  const over = buildTimeline(run('ShiftBegin', 'RestBreakBegin', 'RestBreakEnd', 'ShiftEnd'));
  expect(over).toMatchObject({
    clockIn: { time: 0 },
    breaks: [{ end: { time: 2 } }],
    clockOut: { time: 3 },
    tips: 0,
  });
  expect(buildTimeline(run('ShiftBegin'))).toMatchObject({ breaks: [], clockOut: undefined });
});
