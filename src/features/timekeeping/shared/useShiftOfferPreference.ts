import { useCallback } from 'react';
import { shareRequest } from '../../../core/rest/shareRequest';
import { useLoad } from '../../../core/rest/useLoad';
import { useAppContext } from '../../../core/session/AppContext';
import { fetchShiftOfferPreference } from '../api/settingsCalls';
import { useShiftOfferPreferenceStore } from './ShiftOfferPreferenceProvider';

/** One preference of the location, such as "showEstimatedPay". All of them load with the first use. */
export function useShiftOfferPreference(key: string) {
  const { api } = useAppContext();
  const { state, dispatch } = useShiftOfferPreferenceStore();
  const load = useCallback(async () => {
    const request = () => fetchShiftOfferPreference(api);
    dispatch({ type: 'SET', payload: await shareRequest(api, 'shift offer preference', request) });
  }, [api, dispatch]);
  const value = state.dictionary[key];
  const isLoading = useLoad(value === undefined, load);
  return {
    value,
    isLoading,
    hasFailed: !isLoading && Object.keys(state.dictionary).length === 0,
    reload: () => load().catch(() => undefined),
  };
}
