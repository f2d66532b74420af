import type { ClockRow } from '../state/clocksV2Slice';

/**
 * What the schedule has for a row: its second meal begins when the second planned meal does. A deleted one no longer
 * counts: what takes its place was planned for the same time.
 */
export function pairedExpectedClock(row: ClockRow, rows: ClockRow[], expected: ClockRow[]) {
  const ofType = ({ clockType }: ClockRow) => clockType === row.clockType;
  const index = rows.findIndex(({ clockInRecordId }) => clockInRecordId === row.clockInRecordId);
  if (index < 0) return undefined;
  const countBefore = rows.slice(0, index).filter((one) => ofType(one) && !one.deleted).length;
  return expected.filter(ofType)[countBefore];
}
