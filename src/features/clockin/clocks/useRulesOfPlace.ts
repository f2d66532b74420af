import { useAppState } from '../../../core/session/AppContext';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useCurrentLocationId } from '../../timekeeping/shared/useLocationTAConfig';
import { useRules } from './useRules';

/**
 * The rules and hours of the place where somebody is on the clock. The app brings along the hours of its own location.
 */
export function useRulesOfPlace(punchedAt?: string) {
  const { business } = useAppState();
  const currentId = useCurrentLocationId();
  const id = punchedAt || currentId;
  const isHere = id === business?.businessId;
  const elsewhere = useBusinessById(isHere ? undefined : punchedAt);
  return {
    config: useRules(id),
    business: isHere ? { ...elsewhere, ...business } : elsewhere,
  };
}
