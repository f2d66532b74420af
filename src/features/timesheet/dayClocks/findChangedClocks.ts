import type { ClockRow } from '../state/clocksV2Slice';
import { isGeneratedClock } from './clockRows';

/** What makes a stored clock another one. A reason alone doesn't, nor does the name of its place. */
const WATCHED_FIELDS = ['clockInLocation', 'clockType', 'workerRole', 'deleted', 'clockTime'] as const;

/** The new clocks, and the stored ones that somebody has changed. */
export function findChangedClocks(rows: ClockRow[], initialRows: ClockRow[]) {
  return rows.filter((row) => {
    const initial = initialRows.find(({ clockInRecordId }) => clockInRecordId === row.clockInRecordId);
    return !initial || WATCHED_FIELDS.some((field) => row[field] !== initial[field]);
  });
}

/** Without the new clocks that the server has by now: sent again, they would count twice. */
export function dropArrivedClocks(changed: ClockRow[], initialRows: ClockRow[], stored: ClockRow[]) {
  const knownIds = initialRows.map(({ clockInRecordId }) => clockInRecordId);
  const arrived = stored.filter(({ clockInRecordId }) => !knownIds.includes(clockInRecordId));
  return changed.filter(
    (row) =>
      !isGeneratedClock(row) ||
      !arrived.some(({ clockType, clockTime }) => clockType === row.clockType && clockTime === row.clockTime),
  );
}
