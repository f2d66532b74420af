import type { ClockRow } from '../state/clocksV2Slice';
import { spreadSegments } from './clockRows';
import { type EditedDay, findChangedClocks, isSameClock } from './findChangedClocks';

/**
 * The day with what others have made of it since it was loaded: the worker may clock out while somebody corrects the
 * morning. What has been edited here stays as it is. Without any such change, it is the very same day.
 */
export function meetOthersChanges(day: EditedDay, stored: ClockRow[]): EditedDay {
  const { initialRows } = day;
  const changed = stored.filter((row) => !isSameClock(row, findIn(initialRows, row)));
  const gone = initialRows.filter((row) => !findIn(stored, row));
  if (!changed.length && !gone.length) return day;
  if (!findChangedClocks(day).length) return { initialRows: stored, rows: stored };

  const rows = day.rows
    .filter((row) => !findIn(gone, row))
    .map((row) => (isSameClock(row, findIn(initialRows, row)) ? (findIn(stored, row) ?? row) : row));
  for (const row of changed) {
    if (findIn(initialRows, row)) continue;
    const next = rows.findIndex(({ clockTime }) => Number(clockTime) > Number(row.clockTime));
    rows.splice(next < 0 ? rows.length : next, 0, row);
  }
  return { initialRows: stored, rows: spreadSegments(rows) };
}

const findIn = (rows: ClockRow[], { clockInRecordId: id }: ClockRow) =>
  rows.find(({ clockInRecordId }) => clockInRecordId === id);
