import { getMinutesOfDay } from '../../../core/dates/minutesOfDay';
import { moment } from '../../../core/dates/moment';
import type { ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';

/**
 * The shifts to clock in to; for somebody who is on the clock, the current shift and those that aren't over. Give the
 * last punch as null when it doesn't count any more. A single shift is always offered.
 */
export function getOfferedShifts(
  shifts: Shift[],
  records: ClockRecord[],
  timeZone?: string,
  lastRecord: ClockRecord | null = records.at(-1) ?? null,
): Shift[] {
  if (shifts.length < 2) return shifts;
  const sorted = [...shifts].sort((one, other) => one.startMin - other.startMin);

  if (!lastRecord || lastRecord.clockType === 'ShiftEnd') {
    const isWorked = ({ shiftId }: Shift) => records.some(({ workerShiftId }) => workerShiftId === shiftId);
    return sorted.filter((shift) => shift.allowClockIn && !isWorked(shift));
  }

  const now = timeZone ? moment().tz(timeZone) : moment();
  const isAhead = ({ endMin }: Shift) => endMin > getMinutesOfDay(now, now);
  const ofRole = sorted.filter(({ role }) => role === lastRecord.workerRole);
  const current = ofRole.find(isAhead) ?? ofRole.at(-1);
  return current ? [current, ...sorted.filter((shift) => shift !== current && isAhead(shift))] : [];
}
