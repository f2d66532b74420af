import type { WorkerRole } from '../../timekeeping/api/settingsCalls';
import {
  type ClockRecord,
  type ClockType,
  nextClockTypes,
  type Shift,
} from '../../timekeeping/shared/clockRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { hasMissedClockOut, type OpeningHours } from './hasMissedClockOut';
import { findShiftOfRun, findShiftToBegin, planShifts } from './plannedShifts';
import { buildShiftRuns, hasLeft, type ShiftRun } from './shiftRuns';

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
 * Where a worker is now, and what they can punch next. Whoever is on the clock is where their last punch says, in the
 * shift that they came for; everybody else comes to the next one.
 */
export function locateWorker({ records, shifts, config = {}, business, roles = [] }: WorkerDay) {
  const planned = planShifts(shifts, roles);
  const runs = buildShiftRuns(records).map((run) => tieToShift(run, planned));
  const current = runs.at(-1) ?? null;
  const lastRecord =
    (current && !hasMissedClockOut(current, config, business) && current.progress.at(-1)) || null;
  // Whoever has left for another place clocks in there: the app has no other way to arrive.
  const isOnClock = lastRecord !== null && !hasLeft(lastRecord);

  const next = findShiftToBegin(planned, runs, shifts.length === 1);
  const nextTypes: ClockType[] = isOnClock ? nextClockTypes[lastRecord.clockType] : ['ShiftBegin'];
  return {
    /** The last one may go on. */
    runs,
    current,
    /** Null when the worker has forgotten to clock out after it. */
    lastRecord,
    isOnClock,
    /** The one that the worker is on, or the one to clock in to. Nobody may have planned it. */
    shift: isOnClock && current ? describeShift(current) : (next.shift ?? {}),
    isUnscheduled: isOnClock ? !current?.shift : !next.shift,
    /** The one to clock in to, when nobody has yet. */
    newShift: next.isNew ? next.shift : undefined,
    canPunch: (clockType: ClockType) => nextTypes.includes(clockType),
  };
}

function tieToShift(run: ShiftRun, planned: Shift[]): ShiftRun {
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
