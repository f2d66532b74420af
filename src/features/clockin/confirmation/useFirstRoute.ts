import { useState } from 'react';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { usePunchContext } from '../punch/PunchProvider';
import { ClockInRoute } from './ClockInRoute';

/**
 * Finds the first screen of the action that the host has asked for. When the worker's day changes, that may become
 * another one, but not through the action itself.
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
      // Somebody who is on the clock already is told so on that screen, with a shift or without.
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
