import { moment } from '../../../core/dates/moment';
import type { WorkerRole } from '../../timekeeping/api/settingsCalls';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { getLastPunch, getPunchTime, hasLeft, type ShiftRun, toMs } from './shiftRuns';

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;

/** How early somebody may come to a shift that their punch doesn't name. Before that, nobody has planned their work. */
const EARLIEST_MS = 4 * HOUR_MS;

/** Somebody who has missed a shift, and comes so shortly before its end, comes for the next one. */
const ALMOST_OVER_MS = 15 * MINUTE_MS;

/** The part of a shift that somebody works at one place and in one role. All times are in milliseconds. */
export interface PlannedPart {
  /**
   * The shift, with the place and the role of this part. It begins and ends when the worker is expected to come to that
   * place and to leave it, also when they change their role there in between.
   */
  shift: Shift;
  startMs: number;
  endMs: number;
  /** When the first part of the same shift begins. */
  wholeStartMs: number;
}

/** Splits shifts into a part for each place and role, and sorts the parts by their start. */
export function planShifts(shifts: Shift[], roles: WorkerRole[]): PlannedPart[] {
  return shifts
    .flatMap((shift) => splitShift(shift, roles))
    .sort((one, other) => one.startMs - other.startMs);
}

function splitShift(shift: Shift, roles: WorkerRole[]): PlannedPart[] {
  const segments = shift.shiftSegments?.segments ?? [];
  const wholeStartMs = toMs(shift.startDate);
  const wholeEndMs = toMs(shift.endDate);
  if (segments.length < 2) return [{ shift, startMs: wholeStartMs, endMs: wholeEndMs, wholeStartMs }];
  const getStart = (index: number) => {
    const next = segments[index];
    return next ? wholeStartMs + next.offset * MINUTE_MS : wholeEndMs;
  };
  return segments.map(({ businessId, workerRoleInstanceId }, index) => {
    const isElsewhere = (other: { businessId: string }) => other.businessId !== businessId;
    const comesAt = segments.slice(0, index).findLastIndex(isElsewhere) + 1;
    const stays = segments.slice(index).findIndex(isElsewhere);
    const leavesAt = stays === -1 ? segments.length : index + stays;
    return {
      shift: {
        ...shift,
        businessId,
        businessDisplayName: undefined,
        role: roles.find((role) => role.workerRoleInstanceId === workerRoleInstanceId)?.name ?? shift.role,
        startDate: moment(getStart(comesAt)).toISOString(),
        endDate: moment(getStart(leavesAt)).toISOString(),
      },
      startMs: getStart(index),
      endMs: getStart(index + 1),
      wholeStartMs,
    };
  });
}

/**
 * Finds the shift that somebody came for: one that goes on when they arrive, that begins within an hour, or that their
 * punch names. Best is one at their place and in their role, then the named one, then the one whose start is nearest.
 * What counts is when they came: somebody who leaves late leaves this shift, not the next.
 *
 * Somebody who is only transferred stays in their shift until it is over, also when they go to its next part hours
 * early. After its end, they belong to the shift that goes on then. Where no shift is near, somebody who comes hours
 * early comes for the one at that place and in that role.
 */
export function findShiftOfRun(run: ShiftRun, planned: PlannedPart[]): Shift | undefined {
  const { arrival, locationId, workerRole, movedFrom } = run;
  const cameAt = getPunchTime(arrival).valueOf();
  const left = movedFrom && findShiftOfRun(movedFrom, planned);
  const isNamed = ({ shift }: PlannedPart) =>
    Boolean(shift.shiftId) && shift.shiftId === arrival.workerShiftId;
  const isTheirs = ({ shift }: PlannedPart) => left !== undefined && shift.shiftId === left.shiftId;
  const isHere = ({ shift }: PlannedPart) => shift.businessId === locationId && shift.role === workerRole;
  const isOn = (part: PlannedPart) =>
    (isHere(part) ? part.wholeStartMs : part.startMs) <= cameAt + HOUR_MS && part.endMs > cameAt;
  const rate = (part: PlannedPart) => {
    const isOver = part.endMs <= cameAt;
    const goesOn = movedFrom && part.startMs <= cameAt && !isOver;
    const reasons = [
      isHere(part) && isOn(part),
      isNamed(part),
      isTheirs(part) && !isOver,
      goesOn,
      isTheirs(part),
      part.startMs <= cameAt + HOUR_MS,
    ];
    // Each counts for more than all that follow it.
    return reasons.reduce((sum, isTrue) => sum * 2 + (isTrue ? 1 : 0), 0);
  };
  const distance = ({ startMs }: PlannedPart) => Math.abs(startMs - cameAt);
  const [best] = planned
    .filter((part) => isNamed(part) || isTheirs(part) || isOn(part))
    .sort((one, other) => rate(other) - rate(one) || distance(one) - distance(other));
  const early = planned.find(
    (part) => isHere(part) && part.startMs > cameAt && part.startMs <= cameAt + EARLIEST_MS,
  );
  return (best ?? early)?.shift;
}

/**
 * Finds the shift to clock in to: the first that isn't over. Somebody who has left a shift before its end comes back to
 * it, unless the next one begins within an hour. A single shift is offered whatever it allows.
 */
export function findShiftToBegin(planned: PlannedPart[], runs: ShiftRun[], isSingle: boolean, now: number) {
  const open = planned.filter(({ shift }) => isSingle || shift.allowClockIn);
  const isNew = ({ shift, startMs }: PlannedPart) =>
    !runs.some((run) => run.shift === shift && !hasLeftBefore(run, startMs));
  const ahead = open.filter(({ endMs }) => endMs > now);
  const near = ahead.filter(({ startMs }) => startMs <= now + HOUR_MS);
  const part =
    near.find((one) => isNew(one) && one.endMs >= now + ALMOST_OVER_MS) ??
    near.find(isNew) ??
    near[0] ??
    ahead.find(isNew) ??
    open.findLast(isNew) ??
    (isSingle ? open.at(-1) : undefined);
  return { shift: part && describeNext(part, runs), isNew: Boolean(part && isNew(part)) };
}

function hasLeftBefore(run: ShiftRun, ms: number) {
  const last = getLastPunch(run);
  return hasLeft(last) && getPunchTime(last).valueOf() < ms;
}

/** The next shift. Somebody who was there in an earlier role isn't late for it: it begins with their new role. */
function describeNext({ shift, startMs }: PlannedPart, runs: ShiftRun[]): Shift {
  const wasThere = runs.some(
    (run) =>
      run.shift !== shift && run.shift?.shiftId === shift.shiftId && run.shift.startDate === shift.startDate,
  );
  return wasThere ? { ...shift, startDate: moment(startMs).toISOString() } : shift;
}
