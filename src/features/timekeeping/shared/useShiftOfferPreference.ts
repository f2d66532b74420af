import { useShared } from '../../../core/rest/useShared';
import { fetchShiftOfferPreference } from '../api/settingsCalls';

/** One preference of the location, such as "showEstimatedPay". An answer without any counts as a failure. */
export function useShiftOfferPreference(key: string) {
  const { data, isLoading, reload } = useShared(fetchShiftOfferPreference);
  const { dictionary = {} } = data ?? {};
  return {
    value: dictionary[key],
    isLoading,
    hasFailed: !isLoading && Object.keys(dictionary).length === 0,
    reload,
  };
}
