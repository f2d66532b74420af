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
  /** All that the server knows around now, whether or not they may be clocked in to. */
  shifts: Shift[];
  /** The rules and hours of the place of the last punch. */
  config?: LocationTAConfig;
  business?: OpeningHours;
  /** They name the roles of a shift with several. */
  roles?: WorkerRole[];
}

/**
 * Where a worker is at a moment, in milliseconds, and what they can punch then. Whoever is on the clock is where their last
 * punch says, in the shift that they came for; everybody else comes to the next one.
 */
export function locateWorker({ records, shifts, config = {}, business, roles = [] }: WorkerDay, now: number) {
  const planned = planShifts(shifts, roles);
  const runs = buildShiftRuns(records).map((run) => tieToShift(run, planned));
  const current = runs.at(-1) ?? null;
  const lastShift = findLastShift(runs);
  const last = current && getLastPunch(current);
  // Whoever has left for another place clocks in there: the app has no other way to arrive.
  const hasEnded = !last || hasLeft(last);
  const longestEnd = hasEnded ? 0 : findLongestEnd(current, config);
  const open = now <= longestEnd ? current : null;
  const isOnClock = open !== null && now <= findClosingEnd(open, config, business);

  const next = findShiftToBegin(planned, runs, shifts.length === 1, now);
  const openShift = open && describeShift(open);
  const nextTypes: ClockType[] = open ? nextClockTypes[getLastPunch(open).clockType] : [];
  return {
    /** The last one may go on. */
    runs,
    /** All punches, each with the shift that it belongs to. */
    records: runs.flatMap(({ progress }) => progress),
    current,
    /** The last shift with all its parts: whoever moves on to another place or role works on. */
    lastShift,
    workedMinutes: measureWorkedMinutes(lastShift),
    /** Null when the worker has forgotten to clock out after it. */
    lastRecord: isOnClock || hasEnded ? last : null,
    isOnClock,
    /** The one that the worker is on, or the one to clock in to. Nobody may have planned it. */
    shift: (isOnClock && openShift) || next.shift || {},
    isUnscheduled: isOnClock ? !open?.shift : !next.shift,
    /** The one to clock in to, when nobody has yet. */
    newShift: next.isNew ? next.shift : undefined,
    /**
     * The one that breaks, a transfer and the clock-out still belong to. Once the place has closed, `shift` may be the next
     * one already: people are offered to clock in, but whoever worked on can still say so.
     */
    openShift,
    /** When that one is over, whatever happens, in milliseconds. */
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

/** A shift as it is worked: where and as what the punches say. */
function describeShift({ shift, locationId, locationName, workerRole }: ShiftRun): Partial<Shift> {
  const isAsPlanned = !locationId || locationId === shift?.businessId;
  return {
    ...shift,
    businessId: locationId || shift?.businessId,
    businessDisplayName: locationName ?? (isAsPlanned ? shift?.businessDisplayName : undefined),
    role: workerRole ?? (isAsPlanned ? shift?.role : null),
  };
}
