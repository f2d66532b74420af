import { type ClockType, nextClockTypes } from '../../timekeeping/shared/clockRecords';
import type { ClockRow } from '../state/clocksV2Slice';
import { isGeneratedClock, newClockId } from './clockRows';
import { pairedExpectedClock } from './pairedExpectedClock';
import { findSides, isSameMoment } from './transfers';

/** The clock that mostly follows each type. None follows a way out: its way in comes together with it. */
const FOLLOWERS: Record<ClockType, ClockType | undefined> = {
  ShiftBegin: 'MealBreakBegin',
  MealBreakBegin: 'MealBreakEnd',
  MealBreakEnd: 'ShiftEnd',
  RestBreakBegin: 'RestBreakEnd',
  RestBreakEnd: 'ShiftEnd',
  TransitionIn: 'ShiftEnd',
  ShiftEnd: 'ShiftBegin',
  TransitionOut: undefined,
};

/**
 * The clocks that the schedule has after a row, else one of the kind that mostly follows, at the same time and place.
 */
function clocksToAdd(row: ClockRow, rows: ClockRow[], expected: ClockRow[]): ClockRow[] {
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

/** Adds clocks at a place in the list. What they are depends on the last clock before it that isn't deleted. */
export function addClocks(rows: ClockRow[], at: number, expected: ClockRow[], place: Partial<ClockRow>) {
  const before = rows.slice(0, at).findLast(({ deleted }) => !deleted);
  const added = before ? clocksToAdd(before, rows, expected) : [firstClock(expected, place)];
  return [...rows.slice(0, at), ...added, ...rows.slice(at)];
}

/** Changes the type of a clock. A new transfer gets a way out before it, at the same moment; a former one loses it. */
export function changeClockType(rows: ClockRow[], index: number, clockType: ClockType): ClockRow[] {
  const changed = rows.map((row, at) => (at === index ? { ...row, clockType } : row));
  const hasWayOut = rows[index - 1]?.clockType === 'TransitionOut';
  if (clockType !== 'TransitionIn') {
    const mayStay = !hasWayOut || nextClockTypes.TransitionOut.includes(clockType);
    return mayStay ? changed : removeRows(changed, [index - 1]);
  }
  const clockTime = rows[index]?.clockTime;
  if (hasWayOut) return changed.map((row, at) => (at === index - 1 ? restore(row, clockTime) : row));
  const before = rows.slice(0, index).findLast(({ deleted }) => !deleted);
  if (!before) return changed;
  const { clockInTimezone, clockInLocation, workerRole } = before;
  const place = { clockInTimezone, clockInLocation, workerRole };
  const wayOut: ClockRow = { clockInRecordId: newClockId(), clockType: 'TransitionOut', clockTime, ...place };
  return [...changed.slice(0, index), wayOut, ...changed.slice(index)];
}

/** Both sides of a transfer move, unless there is time between them. */
export function changeClockTime(rows: ClockRow[], index: number, clockTime?: number): ClockRow[] {
  const sides = findSides(rows, index).filter((side) => isSameMoment(rows[side], rows[index]));
  return rows.map((row, at) => (sides.includes(at) ? { ...row, clockTime } : row));
}

export const deleteClock = (rows: ClockRow[], index: number) => removeRows(rows, findSides(rows, index));

/** A new row goes. A stored one stays in sight until the day is saved: the server has to hear of it. */
function removeRows(rows: ClockRow[], places: number[]): ClockRow[] {
  return rows.flatMap((row, at) => {
    if (!places.includes(at)) return [row];
    return isGeneratedClock(row) ? [] : [{ ...row, deleted: true }];
  });
}

function restore(row: ClockRow, clockTime?: number): ClockRow {
  const { deleted, note, ...restored } = row;
  return deleted ? { ...restored, clockTime } : row;
}

export function explainDeletion(rows: ClockRow[], index: number, note?: string): ClockRow[] {
  const sides = findSides(rows, index);
  return rows.map((row, at) => (sides.includes(at) ? { ...row, note } : row));
}

/** The clock with which an empty day begins: as the schedule has it, else without a time. */
function firstClock([planned]: ClockRow[], place: Partial<ClockRow>): ClockRow {
  return { ...(planned ?? { ...place, clockType: 'ShiftBegin' }), clockInRecordId: newClockId() };
}
