import { moment } from '../../../core/dates/moment';
import type { WorkerRole } from '../../timekeeping/api/settingsCalls';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { getPunchTime, type ShiftRun, toMs } from './shiftRuns';

const HOUR_MS = 3_600_000;

interface PlannedShift extends Shift {
  /** When the shift begins that this one is a part of. */
  wholeStartDate?: Shift['startDate'];
}

/** The shifts by their start. Each part that a shift has at another place or in another role counts as one of its own. */
export function planShifts(shifts: Shift[], roles: WorkerRole[]): PlannedShift[] {
  return shifts
    .flatMap((shift) => splitShift(shift, roles))
    .sort((one, other) => toMs(one.startDate) - toMs(other.startDate));
}

function splitShift(shift: Shift, roles: WorkerRole[]): PlannedShift[] {
  const segments = shift.shiftSegments?.segments ?? [];
  if (segments.length < 2) return [shift];
  const toDate = (offset: number) => moment(shift.startDate).add(offset, 'minutes').toISOString();
  return segments.map(({ businessId, workerRoleInstanceId, offset }, index) => {
    const next = segments[index + 1];
    return {
      ...shift,
      businessId,
      businessDisplayName: undefined,
      role: roles.find((role) => role.workerRoleInstanceId === workerRoleInstanceId)?.name ?? shift.role,
      startDate: toDate(offset),
      wholeStartDate: shift.startDate,
      endDate: next ? toDate(next.offset) : shift.endDate,
    };
  });
}

/**
 * The shift that somebody came for: one that goes on as they arrive or begins within an hour, or that their punch names.
 * Best is that of their place and role, then the named one, then the one whose start is nearest. Time that passes later
 * doesn't change it: whoever leaves late leaves this shift, not the next. Within a shift, people may move on to its next
 * part hours early.
 */
export function findShiftOfRun({ arrival, locationId, workerRole }: ShiftRun, planned: PlannedShift[]) {
  const cameAt = getPunchTime(arrival).valueOf();
  const isNamed = ({ shiftId }: Shift) => Boolean(shiftId) && shiftId === arrival.workerShiftId;
  const isHere = ({ businessId, role }: Shift) => businessId === locationId && role === workerRole;
  const isOn = (shift: PlannedShift) => {
    const start = (isHere(shift) && shift.wholeStartDate) || shift.startDate;
    return toMs(start) <= cameAt + HOUR_MS && toMs(shift.endDate) > cameAt;
  };
  const rate = (shift: Shift) => (isHere(shift) ? 2 : 0) + (isNamed(shift) ? 1 : 0);
  const distance = ({ startDate }: Shift) => Math.abs(toMs(startDate) - cameAt);
  const [best] = planned
    .filter((shift) => isNamed(shift) || isOn(shift))
    .sort((one, other) => rate(other) - rate(one) || distance(one) - distance(other));
  return best;
}

/**
 * The shift to clock in to: the first that isn't over. Whoever has left one that goes on comes back to it, unless the next
 * begins within an hour. A single shift is always open.
 */
export function findShiftToBegin(planned: Shift[], runs: ShiftRun[], isSingle: boolean, now: number) {
  const open = planned.filter(({ allowClockIn }) => isSingle || allowClockIn);
  const isNew = (shift: Shift) => !runs.some((run) => run.shift === shift);
  const ahead = open.filter(({ endDate }) => toMs(endDate) > now);
  const near = ahead.filter(({ startDate }) => toMs(startDate) <= now + HOUR_MS);
  const shift =
    near.find(isNew) ??
    near[0] ??
    ahead.find(isNew) ??
    open.findLast(isNew) ??
    (isSingle ? open.at(-1) : undefined);
  return { shift, isNew: Boolean(shift && isNew(shift)) };
}
