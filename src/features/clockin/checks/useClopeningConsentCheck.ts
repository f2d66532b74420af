import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import { fetchLocationTAConfig } from '../../timekeeping/api/settingsCalls';
import type { Clocks } from '../punch/PunchPlan';
import { setClopeningConsentData } from '../state/consentsSlice';
import { findClopening } from './findClopening';

/**
 * Tells whether the worker has to consent to a shift so soon after the last one, and keeps what the question needs.
 * Fails when the rules of a location don't load.
 */
export function useClopeningConsentCheck(businessId?: string) {
  const { api } = useAppContext();
  const dispatch = useStoreDispatch();
  return async ({ records, current, shift, worker }: Clocks) => {
    const clopening = await findClopening({
      records,
      left: current?.shift,
      next: shift,
      homeLocation: worker.homeLocation,
      openingLocation: businessId,
      loadConfig: async (id) => (await fetchLocationTAConfig(api, id)).attributes ?? {},
    });
    if (clopening) dispatch(setClopeningConsentData(clopening));
    return Boolean(clopening);
  };
}
