import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useCurrentLocationId } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockStore } from './useClockStore';

/**
 * Where, as what and in which shift somebody takes a break, moves on or clocks out. After closing time, the current shift may
 * be the next one already.
 */
export function useOpenShift(): Partial<Shift> {
  const { openShift, shift } = useClockStore();
  const currentLocationId = useCurrentLocationId();
  const found = openShift ?? shift;
  return { ...found, businessId: found.businessId || currentLocationId };
}
