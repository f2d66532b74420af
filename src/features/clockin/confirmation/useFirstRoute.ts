import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { ClockInRoute } from './ClockInRoute';

/** The screen with which the action that the host has asked for begins. */
export function useFirstRoute(clockType?: ClockType, destination?: ClockInRoute) {
  const { isReady, isUnscheduled } = useCurrentShift();
  const config = useCurrentLocationTAConfig();
  if (!isReady || !config.isReady) return ClockInRoute.Loading;
  if (destination) return destination;
  switch (clockType) {
    case 'ShiftBegin':
      if (!isUnscheduled) return ClockInRoute.StartScheduled;
      return config.skipScheduleValidations
        ? ClockInRoute.StartUnscheduledDetails
        : ClockInRoute.StartUnscheduledWarning;
    case 'RestBreakBegin':
    case 'RestBreakEnd':
    case 'MealBreakBegin':
    case 'MealBreakEnd':
    case 'ShiftEnd':
      return ClockInRoute.ChangeStatus;
    default:
      return ClockInRoute.Default;
  }
}
