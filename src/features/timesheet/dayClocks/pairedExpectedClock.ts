import type { ClockRow } from '../state/clocksV2Slice';

/** What the schedule has for a row: its second meal begins when the second planned meal does. */
export function pairedExpectedClock(row: ClockRow, rows: ClockRow[], expected: ClockRow[]) {
  const ofType = ({ clockType }: ClockRow) => clockType === row.clockType;
  const place = rows
    .filter(ofType)
    .findIndex(({ clockInRecordId }) => clockInRecordId === row.clockInRecordId);
  return place < 0 ? undefined : expected.filter(ofType)[place];
}
