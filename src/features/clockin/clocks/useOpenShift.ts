import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useCurrentLocationId } from '../../timekeeping/shared/useLocationTAConfig';
import { useClockStore } from './useClockStore';

/**
 * The shift in which somebody takes a break, moves on or clocks out, with its place and role. `useCurrentShift` won't
 * do: after closing time, it gives the next one.
 */
export function useOpenShift(): Partial<Shift> {
  const { openShift, shift } = useClockStore();
  const currentLocationId = useCurrentLocationId();
  const found = openShift ?? shift;
  return { ...found, businessId: found.businessId || currentLocationId };
}
