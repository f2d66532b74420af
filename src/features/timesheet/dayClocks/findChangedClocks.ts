import type { ClockRow } from '../state/clocksV2Slice';
import { isGeneratedClock } from './clockRows';

export interface EditedDay {
  /** As the server has them. */
  initialRows: ClockRow[];
  rows: ClockRow[];
}

/** What makes a stored clock another one. A reason alone doesn't, nor does the name of its place. */
const WATCHED_FIELDS = ['clockInLocation', 'clockType', 'workerRole', 'deleted', 'clockTime'] as const;

/** The new clocks, and the stored ones that somebody has changed. */
export function findChangedClocks({ rows, initialRows }: EditedDay) {
  return rows.filter((row) => {
    const initial = initialRows.find(({ clockInRecordId }) => clockInRecordId === row.clockInRecordId);
    return !initial || WATCHED_FIELDS.some((field) => row[field] !== initial[field]);
  });
}

/**
 * The day once it is known what the server has `stored` of the clocks that were `sent`. New ones among them get their
 * ids: they won't be stored twice, and what somebody has changed since goes out as a change.
 */
export function recognizeClocks(day: EditedDay, sent: ClockRow[], stored: ClockRow[]): EditedDay {
  const knownIds = day.initialRows.map(({ clockInRecordId }) => clockInRecordId);
  const unknown = stored.filter(({ clockInRecordId }) => !knownIds.includes(clockInRecordId));
  const arrived = new Map<string, ClockRow>();
  for (const row of sent.filter(isGeneratedClock)) {
    const index = unknown.findIndex(
      ({ clockType, clockTime }) => clockType === row.clockType && clockTime === row.clockTime,
    );
    const [found] = index < 0 ? [] : unknown.splice(index, 1);
    if (found) arrived.set(row.clockInRecordId, found);
  }
  return {
    initialRows: [...day.initialRows, ...arrived.values()],
    rows: day.rows.map((row) => {
      const found = arrived.get(row.clockInRecordId);
      return found ? { ...row, clockInRecordId: found.clockInRecordId } : row;
    }),
  };
}
