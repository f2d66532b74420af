import { moment } from '../../../core/dates/moment';
import { isSegmentHead } from '../../timekeeping/shared/clockRecords';
import type { TimesheetRecord } from '../api/clocksV2Api';
import type { ClockRow } from '../state/clocksV2Slice';

const GENERATED = 'fe-generated__';

/** For a row that the server doesn't know yet. */
export const newClockId = () => `${GENERATED}${Math.random()}`;

export const isGeneratedClock = ({ clockInRecordId }: ClockRow) => clockInRecordId.startsWith(GENERATED);

/**
 * Whose day it is. Where the day doesn't say so, its clocks do: saved without a worker, they would be nobody's hours.
 */
export const findWorkerId = ({ workerEngagementApi, clockIns }: Omit<TimesheetRecord, 'shifts'>) =>
  workerEngagementApi?.workerId ||
  clockIns.flatMap((pair) => [pair.in?.workerId, pair.out?.workerId]).find(Boolean) ||
  '';

/** The stored clocks of a day, in the server's order. */
export function readClockRows(clockIns: TimesheetRecord['clockIns']): ClockRow[] {
  return clockIns
    .flatMap((pair) => [pair.in, pair.out])
    .filter((clock) => clock?.clockTime)
    .map((clock, index) => ({
      ...clock,
      clockInRecordId: clock?.clockInRecordId ?? String(index),
      clockTime: moment(clock?.clockTime).valueOf(),
    }));
}

/**
 * Gives the rows of each segment the place and role of its head, the clock that begins it. Deleted heads don't count. A
 * row that has them already stays the same object.
 */
export function spreadSegments(rows: ClockRow[]) {
  let head: ClockRow | undefined;
  return rows.map((row) => {
    if (row.deleted) return row;
    if (isSegmentHead(row)) head = row;
    if (!head || head === row) return row;
    const { clockInTimezone, clockInLocation, clockInLocationName, workerRole } = head;
    const place = { clockInTimezone, clockInLocation, clockInLocationName, workerRole };
    const isSame = Object.entries(place).every(([name, value]) => row[name as keyof ClockRow] === value);
    return isSame ? row : { ...row, ...place };
  });
}
