/*
 * Binds the meal waiver rule to a location's settings, and returns a function that applies it to
 * the clocks at the moment of the punch.
 */
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import type { Clocks } from '../punch/PunchPlan';
import { isMealWaiverDue } from './isMealWaiverDue';

/** Tells whether the worker is asked about a missed meal. */
export function useMissedMealWaiverCheck(businessId?: string, clockType?: ClockType) {
  const config = useLocationTAConfig(businessId);
  // A transfer has no type, so it gets false here.
  return ({ records, worker }: Clocks) =>
    clockType === 'ShiftEnd' && isMealWaiverDue(config, worker, records);
}
