import { useCurrentLocationId } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockStore } from './useClockStore';

/** The shift that the worker is on, else the next one to clock in to, with all that they have punched. */
export function useCurrentShift() {
  const { shift, runs, current, isOnClock, isUnscheduled, isReady, isLoading, reload } = useClockStore();
  const currentLocationId = useCurrentLocationId();
  const hasBreak = (type: string) => Boolean(shift.breaks?.some((one) => one.type === type));
  return {
    ...shift,
    // A shift that names no location goes by the rules of the app's own one.
    businessId: shift.businessId || currentLocationId,
    progress: runs,
    current,
    hasRestBreak: hasBreak('Rest'),
    hasMealBreak: hasBreak('Meal'),
    isOnClock,
    isUnscheduled,
    isReady,
    isLoading,
    reload,
  };
}
