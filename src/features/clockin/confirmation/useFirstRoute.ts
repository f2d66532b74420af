import { useState } from 'react';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { usePunchContext } from '../punch/PunchProvider';
import { ClockInRoute } from './ClockInRoute';

/**
 * The screen with which the action that the host has asked for begins. The worker's day may change and call for another one;
 * what the action itself changes leads nowhere else.
 */
export function useFirstRoute(clockType?: ClockType, destination?: ClockInRoute) {
  const route = useNextRoute(clockType, destination);
  const { isUnderWay } = usePunchContext();
  const [firstRoute, setFirstRoute] = useState(route);
  if (route !== firstRoute && route !== ClockInRoute.Loading && !isUnderWay) setFirstRoute(route);
  return firstRoute;
}

function useNextRoute(clockType?: ClockType, destination?: ClockInRoute) {
  const { isReady, isUnscheduled, isOnClock } = useCurrentShift();
  const config = useCurrentLocationTAConfig();
  if (!isReady || !config.isReady) return ClockInRoute.Loading;
  if (destination) return destination;
  switch (clockType) {
    case 'ShiftBegin':
      // Whoever is on the clock hears so there, with a shift or without.
      if (!isUnscheduled || isOnClock) return ClockInRoute.StartScheduled;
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
