import {
  useCurrentLocationTAConfig,
  useLocationTAConfig,
} from '../../timekeeping/shared/useLocationTAConfig';

/**
 * The rules that say what somebody can do at a place, and for how long. Where they can't be had, those of the app's own
 * location count: the place may be gone, or closed to its former workers, while some are still on the clock there.
 */
export function useRules(businessId?: string) {
  const config = useLocationTAConfig(businessId);
  const currentConfig = useCurrentLocationTAConfig();
  return config.hasFailed ? currentConfig : config;
}
