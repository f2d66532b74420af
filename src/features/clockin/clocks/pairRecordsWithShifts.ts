import { moment } from '../../../core/dates/moment';
import type { ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';
import { getPunchTime } from './getActiveLastRecord';

const HOUR_MS = 3_600_000;

/**
 * Ties each punch to the shift it belongs to: all punches from a clock-in on to the first shift that overlaps with them.
 * A run without a clock-out lasts until now, unless the worker forgot to clock out.
 */
export function pairRecordsWithShifts(records: ClockRecord[], shifts: Shift[], hasMissedClockOut = false) {
  let workerShiftId: string | null = null;
  return records.map((record, index) => {
    if (record.clockType === 'ShiftBegin') {
      const start = getPunchTime(record).valueOf();
      const end = findEnd(records, index, hasMissedClockOut) + HOUR_MS;
      const shift = shifts.find(
        ({ startDate, endDate }) => moment(startDate).valueOf() < end && moment(endDate).valueOf() > start,
      );
      workerShiftId = shift?.shiftId ?? null;
    }
    return { ...record, workerShiftId };
  });
}

function findEnd(records: ClockRecord[], beginIndex: number, hasMissedClockOut: boolean) {
  const nextBegin = records.findIndex(
    ({ clockType }, index) => index > beginIndex && clockType === 'ShiftBegin',
  );
  const lastOfRun = records.at(nextBegin === -1 ? -1 : nextBegin - 1) as ClockRecord;
  const isOpen = nextBegin === -1 && lastOfRun.clockType !== 'ShiftEnd' && !hasMissedClockOut;
  return isOpen ? Date.now() : getPunchTime(lastOfRun).valueOf();
}
