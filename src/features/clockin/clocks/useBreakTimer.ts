/*
 * Works out when the break of the last punch began and when it is over. The punches of the same
 * shift tell the how-manieth break of its type this is, and that number picks the planned break
 * whose length sets the end.
 */
import type { BreakType } from '../../timekeeping/shared/clockRecords';
import { getPunchTime } from './shiftRuns';
import { useClockStatus } from './useClockStatus';
import { useClockStore } from './useClockStore';
import { useCurrentShift } from './useCurrentShift';

interface ShortestBreaks {
  minRestBreakDuration?: number;
  minMealBreakDuration?: number;
}

/** When the break began and when it is over: after its planned length, else after the shortest one. */
export function useBreakTimer({ minRestBreakDuration = 0, minMealBreakDuration = 0 }: ShortestBreaks) {
  const { records, lastRecord, isReady, isLoading } = useClockStore();
  const { isRestBreak, isMealBreak } = useClockStatus();
  const { breaks = [] } = useCurrentShift();
  const type: BreakType = isRestBreak ? 'Rest' : 'Meal';
  const taken = records.filter(
    ({ clockType, workerShiftId }) =>
      clockType === `${type}BreakBegin` && workerShiftId === lastRecord?.workerShiftId,
  ).length;
  const planned = breaks.filter((one) => one.type === type)[taken - 1];
  const shortest = isRestBreak ? minRestBreakDuration : minMealBreakDuration;
  // A plan from 600 to 640 gives 40 minutes and an end 41 minutes after the punch. With no plan
  // and a shortest length of 0, endTime is null.
  const minutes = planned ? planned.endMin - planned.startMin : shortest;
  // `add` changes a moment in place, so the end needs a clone, or startTime would move along.
  const start = lastRecord && getPunchTime(lastRecord);
  // The last minute counts whole.
  const end = minutes ? start?.clone().add(minutes + 1, 'minutes') : undefined;
  return {
    isReady,
    isLoading,
    type,
    isRestBreak,
    isMealBreak,
    startTime: start?.toISOString() ?? null,
    endTime: end?.toISOString() ?? null,
  };
}
