import type { ClockType } from '../../timekeeping/shared/clockRecords';
import type { ClockRow } from '../state/clocksV2Slice';
import { isGeneratedClock, newClockId } from './clockRows';
import { pairedExpectedClock } from './pairedExpectedClock';

/** The clock that people mostly make next. */
const FOLLOWERS: Partial<Record<ClockType, ClockType>> = {
  ShiftBegin: 'MealBreakBegin',
  MealBreakBegin: 'MealBreakEnd',
  MealBreakEnd: 'ShiftEnd',
  RestBreakBegin: 'RestBreakEnd',
  RestBreakEnd: 'ShiftEnd',
  TransitionIn: 'ShiftEnd',
  ShiftEnd: 'ShiftBegin',
};

/** The clocks that the schedule has after a row, else one of the kind that mostly follows, at the same time and place. */
export function clocksToAdd(row: ClockRow, rows: ClockRow[], expected: ClockRow[]): ClockRow[] {
  const paired = pairedExpectedClock(row, rows, expected);
  const nextIndex = paired ? expected.indexOf(paired) + 1 : expected.length;
  const isTransfer = expected[nextIndex]?.clockType === 'TransitionOut';
  const planned = expected.slice(nextIndex, nextIndex + (isTransfer ? 2 : 1));
  const { clockTime, clockInTimezone, clockInLocation, clockInLocationName, workerRole, workerId } = row;
  const place = { clockInTimezone, clockInLocation, clockInLocationName, workerRole, workerId };
  const follower = { clockType: row.clockType && FOLLOWERS[row.clockType], clockTime, ...place };
  return (planned.length ? planned : [follower]).map((clock) => ({
    ...clock,
    clockInRecordId: newClockId(),
  }));
}

/** Whether a row is the one at `index`, or its way out: that has no line of its own, and shares its fate. */
function isOfTransfer(rows: ClockRow[], index: number, at: number) {
  const isWayOut = rows[index]?.clockType === 'TransitionIn' && rows[at]?.clockType === 'TransitionOut';
  return at === index || (isWayOut && at === index - 1);
}

/**
 * A transfer gets its way out, and what is none any more loses it. Both are at the same moment: nobody would be paid for
 * the time between them.
 */
export function changeClockType(rows: ClockRow[], index: number, clockType: ClockType): ClockRow[] {
  const before = rows[index - 1];
  const changed = rows.map((row, at) => (at === index ? { ...row, clockType } : row));
  const leaves = before?.clockType === 'TransitionOut';
  if (clockType !== 'TransitionIn') return leaves ? changed.filter((row) => row !== before) : changed;
  if (!before || leaves) return changed;
  const { clockInTimezone, clockInLocation, workerRole } = before;
  const wayOut: ClockRow = {
    clockInRecordId: newClockId(),
    clockType: 'TransitionOut',
    clockTime: rows[index]?.clockTime,
    clockInTimezone,
    clockInLocation,
    workerRole,
  };
  return [...changed.slice(0, index), wayOut, ...changed.slice(index)];
}

/** The way out of a transfer, which nobody sees, goes along if it was at the same moment. */
export function changeClockTime(rows: ClockRow[], index: number, clockTime?: number): ClockRow[] {
  const before = rows[index]?.clockTime;
  return rows.map((row, at) =>
    isOfTransfer(rows, index, at) && row.clockTime === before ? { ...row, clockTime } : row,
  );
}

/** A new row goes; a stored one stays in sight until the day is saved. */
export function deleteClock(rows: ClockRow[], index: number): ClockRow[] {
  const isNew = rows[index] && isGeneratedClock(rows[index]);
  return isNew
    ? rows.filter((_row, at) => !isOfTransfer(rows, index, at))
    : rows.map((row, at) => (isOfTransfer(rows, index, at) ? { ...row, deleted: true } : row));
}

export function explainDeletion(rows: ClockRow[], index: number, note?: string): ClockRow[] {
  return rows.map((row, at) => (isOfTransfer(rows, index, at) ? { ...row, note } : row));
}

/** The one with which an empty day begins: as the schedule has it, else without a time. */
export function firstClock([planned]: ClockRow[], place: Partial<ClockRow>): ClockRow {
  return { ...(planned ?? { ...place, clockType: 'ShiftBegin' }), clockInRecordId: newClockId() };
}
