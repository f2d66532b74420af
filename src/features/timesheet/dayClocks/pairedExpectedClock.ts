import type { ClockRow } from '../state/clocksV2Slice';

/**
 * The planned clock that belongs to a row: to the second meal of the day, the second planned one. Deleted rows don't
 * count: what takes their place was planned for the same time.
 */
export function pairedExpectedClock(row: ClockRow, rows: ClockRow[], expected: ClockRow[]) {
  const ofType = ({ clockType }: ClockRow) => clockType === row.clockType;
  const index = rows.findIndex(({ clockInRecordId }) => clockInRecordId === row.clockInRecordId);
  if (index < 0) return undefined;
  const countBefore = rows.slice(0, index).filter((one) => ofType(one) && !one.deleted).length;
  return expected.filter(ofType)[countBefore];
}
