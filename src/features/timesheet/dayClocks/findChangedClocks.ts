import type { ClockRow } from '../state/clocksV2Slice';
import { isGeneratedClock, newClockId } from './clockRows';

export interface EditedDay {
  /** As the server has them. */
  initialRows: ClockRow[];
  rows: ClockRow[];
}

/** The fields that make a stored clock a changed one. A reason alone doesn't, nor does the name of its place. */
const WATCHED_FIELDS = ['clockInLocation', 'clockType', 'workerRole', 'deleted', 'clockTime'] as const;

export const isSameClock = (row: ClockRow, other?: ClockRow) =>
  other !== undefined && WATCHED_FIELDS.every((field) => row[field] === other[field]);

/** The new clocks, and the stored ones that somebody has changed. */
export function findChangedClocks({ rows, initialRows }: EditedDay) {
  return rows.flatMap((row) => {
    const initial = initialRows.find(({ clockInRecordId }) => clockInRecordId === row.clockInRecordId);
    if (isSameClock(row, initial)) return [];
    // A deleted clock goes out as it was stored: it may have taken over the place and role of another clock since.
    return [initial && row.deleted ? { ...initial, deleted: true, note: row.note } : row];
  });
}

/**
 * The day once it is known what the server has `stored` of the clocks that were `sent`. New ones among them get their
 * ids: they won't be stored twice, and what somebody has changed, removed or taken back since goes out as a change.
 * Clocks that the server has deleted are gone, unless somebody has brought them back since: those count as new.
 */
export function recognizeClocks(day: EditedDay, sent: ClockRow[], stored: ClockRow[]): EditedDay {
  const knownIds = new Set(day.initialRows.map(({ clockInRecordId }) => clockInRecordId));
  const arrived = stored.filter(({ clockInRecordId }) => !knownIds.has(clockInRecordId));
  const findIn = (rows: ClockRow[], { clockInRecordId: id }: ClockRow) =>
    rows.find(({ clockInRecordId }) => clockInRecordId === id);
  const isGone = (row: ClockRow) => findIn(sent, row)?.deleted && !findIn(stored, row);
  const initialRows = day.initialRows
    .filter((row) => !isGone(row))
    .map((row) => (findIn(sent, row) && findIn(stored, row)) || row);
  let rows = day.rows
    .filter((row) => !row.deleted || !isGone(row))
    .map((row) => (isGone(row) ? { ...row, clockInRecordId: newClockId() } : row));
  // Somebody may also have entered a clock anew that was sent before.
  for (const row of [...sent, ...day.rows].filter(isGeneratedClock)) {
    const found = arrived.find(
      ({ clockType, clockTime }) => clockType === row.clockType && clockTime === row.clockTime,
    );
    const current = findIn(rows, row);
    if (!found || !current) continue;
    arrived.splice(arrived.indexOf(found), 1);
    initialRows.push(found);
    rows = rows.map((one) => (one === current ? { ...one, clockInRecordId: found.clockInRecordId } : one));
  }
  const removed = arrived.filter(({ clockType, clockTime }) =>
    sent.some((row) => isGeneratedClock(row) && row.clockType === clockType && row.clockTime === clockTime),
  );
  return {
    initialRows: [...initialRows, ...removed],
    rows: [...rows, ...removed.map((row) => ({ ...row, deleted: true }))],
  };
}
