import type { WorkerRole } from '../../timekeeping/api/settingsCalls';
import {
  type ClockRecord,
  type ClockType,
  nextClockTypes,
  type Shift,
} from '../../timekeeping/shared/clockRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { findClosingEnd, findLongestEnd, type OpeningHours } from './endOfRun';
import { findShiftOfRun, findShiftToBegin, type PlannedPart, planShifts } from './plannedShifts';
import {
  buildShiftRuns,
  findLastShift,
  getLastPunch,
  hasLeft,
  measureWorkedMinutes,
  type ShiftRun,
} from './shiftRuns';

export interface WorkerDay {
  /** Oldest first. */
  records: ClockRecord[];
  /** All shifts around now, also those that nobody may clock in to. */
  shifts: Shift[];
  /** The rules and hours of the place of the last punch. */
  config?: LocationTAConfig;
  business?: OpeningHours;
  /** Needed for a shift with several roles, which gives only their ids. */
  roles?: WorkerRole[];
}

/**
 * Tells where a worker is at a moment, in milliseconds, and what they can punch then. Somebody on the clock is where
 * their last punch says, in the shift that they came for. Everybody else is about to begin their next one.
 */
export function locateWorker({ records, shifts, config = {}, business, roles = [] }: WorkerDay, now: number) {
  const planned = planShifts(shifts, roles);
  const runs = buildShiftRuns(records).map((run) => tieToShift(run, planned));
  const current = runs.at(-1) ?? null;
  const lastShift = findLastShift(runs);
  const last = current && getLastPunch(current);
  // A `TransitionOut` ends work, too: the app never sends a `TransitionIn`, so the worker clocks in at the next place.
  const hasEnded = !last || hasLeft(last);
  const longestEnd = hasEnded ? 0 : findLongestEnd(current, config);
  const open = now <= longestEnd ? current : null;
  const isOnClock = open !== null && now <= findClosingEnd(open, config, business);

  const next = findShiftToBegin(planned, runs, shifts.length === 1, now);
  const openShift = open && describeShift(open);
  const nextTypes: ClockType[] = open ? nextClockTypes[getLastPunch(open).clockType] : [];
  return {
    /** Oldest first. The last one may still go on. */
    runs,
    /** All punches, each with the shift that it belongs to. */
    records: runs.flatMap(({ progress }) => progress),
    current,
    /** The runs of the last shift. A transfer begins another run, but no new shift. */
    lastShift,
    workedMinutes: measureWorkedMinutes(lastShift),
    /** The last punch. Null when the worker has forgotten to clock out after it. */
    lastRecord: isOnClock || hasEnded ? last : null,
    isOnClock,
    /**
     * The shift that the worker is on, else the one to clock in to. It is empty when there is none. One that nobody has
     * planned has only a place and a role.
     */
    shift: (isOnClock && openShift) || next.shift || {},
    isUnscheduled: isOnClock ? !open?.shift : !next.shift,
    /** The shift to clock in to, unless the worker has clocked in to it before. */
    newShift: next.isNew ? next.shift : undefined,
    /**
     * The shift to which breaks, a transfer and the clock-out belong. After closing time, `shift` may be the next one
     * already: people are offered to clock in, but somebody who has worked on can still clock out.
     */
    openShift,
    /** Until when `openShift` can stay open, in milliseconds. */
    openUntil: open && longestEnd,
    canPunch: (clockType: ClockType) =>
      nextTypes.includes(clockType) || (clockType === 'ShiftBegin' && !isOnClock),
  };
}

function tieToShift(run: ShiftRun, planned: PlannedPart[]): ShiftRun {
  const shift = findShiftOfRun(run, planned);
  const workerShiftId = shift?.shiftId ?? null;
  return { ...run, shift, progress: run.progress.map((record) => ({ ...record, workerShiftId })) };
}

/** The planned shift of a run, but with the place and the role that the punches name. */
function describeShift({ shift, locationId, locationName, workerRole }: ShiftRun): Partial<Shift> {
  const isAsPlanned = !locationId || locationId === shift?.businessId;
  return {
    ...shift,
    businessId: locationId || shift?.businessId,
    businessDisplayName: locationName ?? (isAsPlanned ? shift?.businessDisplayName : undefined),
    role: workerRole ?? (isAsPlanned ? shift?.role : null),
  };
}
