import { useAppState } from '../../../core/session/AppContext';

/** Where a clock is that belongs to no shift: at the location of the app. */
export function useCurrentPlace() {
  const { businessId, timeZone, displayName } = useAppState().business ?? {};
  return { clockInLocation: businessId, clockInTimezone: timeZone, clockInLocationName: displayName };
}
