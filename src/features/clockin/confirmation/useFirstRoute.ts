import { useState } from 'react';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { ClockInRoute } from './ClockInRoute';

/** The screen with which the action that the host has asked for begins. What the action changes leads nowhere else. */
export function useFirstRoute(clockType?: ClockType, destination?: ClockInRoute) {
  const route = useNextRoute(clockType, destination);
  const [firstRoute, setFirstRoute] = useState(route);
  if (firstRoute === ClockInRoute.Loading && route !== firstRoute) setFirstRoute(route);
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
