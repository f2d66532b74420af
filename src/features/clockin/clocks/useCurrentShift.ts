import type { ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';
import { useCurrentLocationId } from '../../timekeeping/shared/useLocationTAConfig';
import { getOfferedShifts } from './getOfferedShifts';
import { buildShiftRuns, measureWorkedMinutes } from './shiftRuns';
import { useClockStore } from './useClockStore';

/** The shift that the worker is on, else the next one to clock in to, with what they have worked. */
export function useCurrentShift() {
  const { records, lastRecord, shifts, isReady, isLoading, reload } = useClockStore();
  const shift = findCurrentShift(shifts, records, lastRecord);
  const currentLocationId = useCurrentLocationId();
  const progress = buildShiftRuns(records);
  const current = progress.at(-1) ?? null;
  const hasBreak = (type: string) => Boolean(shift.breaks?.some((one) => one.type === type));
  return {
    ...shift,
    // Some location's rules must hold, also for a shift that names none.
    businessId: shift.businessId || lastRecord?.clockInLocation || currentLocationId,
    progress,
    current,
    duration: current ? measureWorkedMinutes(current) : 0,
    hasRestBreak: hasBreak('Rest'),
    hasMealBreak: hasBreak('Meal'),
    isUnscheduled: shifts.length === 0,
    isReady,
    isLoading,
    reload,
  };
}

function findCurrentShift(
  shifts: Shift[],
  records: ClockRecord[],
  lastRecord: ClockRecord | null,
): Partial<Shift> {
  if (!lastRecord || lastRecord.clockType === 'ShiftEnd') {
    return getOfferedShifts(shifts, records, undefined, lastRecord)[0] ?? {};
  }
  return (
    shifts.find(({ shiftId }) => shiftId === lastRecord.workerShiftId) ?? describeUnscheduled(lastRecord)
  );
}

/** What is known of a shift that nobody has planned. */
function describeUnscheduled({ clockInLocation, clockInLocationName, workerRole = null }: ClockRecord) {
  return {
    businessId: clockInLocation,
    businessDisplayName: clockInLocationName,
    role: workerRole,
    roleDisplayName: workerRole,
    breaks: [],
  };
}
