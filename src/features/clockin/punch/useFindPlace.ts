import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useCurrentLocationId } from '../../timekeeping/shared/useLocationTAConfig';

/** Gives a function that tells where and as what somebody punches in a shift. One without a place is at the app's. */
export function useFindPlace() {
  const currentLocationId = useCurrentLocationId();
  return ({ businessId, role }: Partial<Shift>) => ({
    clockInLocation: businessId || currentLocationId || '',
    workerRole: role ?? '',
  });
}
