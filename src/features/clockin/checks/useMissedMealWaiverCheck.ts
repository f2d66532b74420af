import { useStoreDispatch } from '../../../core/store/hooks';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockStore } from '../clocks/useClockStore';
import { setShowMealWaiver } from '../state/mealWaiverSlice';
import { isMealWaiverDue } from './isMealWaiverDue';

/** Tells whether the worker is asked about a missed meal, and keeps that they are. */
export function useMissedMealWaiverCheck(businessId?: string, clockType?: ClockType) {
  const dispatch = useStoreDispatch();
  const config = useLocationTAConfig(businessId);
  const { records, worker } = useClockStore();
  return () => {
    const isDue = clockType === 'ShiftEnd' && isMealWaiverDue(config, worker, records);
    if (isDue) dispatch(setShowMealWaiver(true));
    return isDue;
  };
}
