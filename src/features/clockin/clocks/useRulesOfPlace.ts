import { useAppState } from '../../../core/session/AppContext';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import {
  useCurrentLocationId,
  useCurrentLocationTAConfig,
  useLocationTAConfig,
} from '../../timekeeping/shared/useLocationTAConfig';

/**
 * The rules and hours of the place where somebody is on the clock. Those of its own location the app brings along, and its
 * rules count where a place has none any more: who has worked there must be able to clock in elsewhere.
 */
export function useRulesOfPlace(punchedAt?: string) {
  const { business } = useAppState();
  const currentId = useCurrentLocationId();
  const id = punchedAt || currentId;
  const isHere = id === business?.businessId;
  const elsewhere = useBusinessById(isHere ? undefined : punchedAt);
  const config = useLocationTAConfig(id);
  const currentConfig = useCurrentLocationTAConfig();
  return {
    config: config.hasFailed ? currentConfig : config,
    business: isHere ? { ...elsewhere, ...business } : elsewhere,
  };
}
