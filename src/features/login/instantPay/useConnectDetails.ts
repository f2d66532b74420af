import { useCallback } from 'react';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { useKeepFresh } from '../../../core/rest/useKeepFresh';
import { useLoad } from '../../../core/rest/useLoad';
import { useTavrinProfile } from '../../../core/session/AppContext';
import { type LocationOption, useLocationOptions } from '../../../ui/forms/useLocationOptions';
import { getUserConsentDetails, type UserConsentDetails } from '../../person/api/instantPayCalls';
import { useSignInApi } from '../../person/shared/signInApi';
import { useReadProfile } from '../../person/shared/useReadProfile';

/** What the worker is about to share beside the profile, and the names of where they live. */
export function useConnectDetails() {
  const api = useSignInApi();
  const { country = '', state = '' } = useTavrinProfile();
  const loadOptions = useLocationOptions();

  const loadConsent = useCallback(
    async (): Promise<UserConsentDetails> => (await getUserConsentDetails(api)) || {},
    [api],
  );
  const loadPlaces = useCallback(async () => {
    const [countries, states] = await Promise.all([loadOptions('country'), loadOptions('state', country)]);
    return { countries, states };
  }, [loadOptions, country]);

  const consent = useLoad(loadConsent);
  const places = useLoad(loadPlaces);
  useKeepFresh(consent.refresh);
  useSeenAgain(useReadProfile());
  return {
    consent: consent.data,
    countryName: findName(country, places.data?.countries),
    stateName: findName(state, places.data?.states),
    /** Some countries have no states to choose from. */
    needsState: !country || places.data?.states.length !== 0,
    isLoading: [consent, places].some(({ isLoading, data }) => isLoading && !data),
    hasFailed: consent.hasFailed,
    reload: consent.reload,
  };
}

/** The name of a country or a state. Its code will do where the names can't be loaded. */
const findName = (code: string, options: LocationOption[] = []) =>
  options.find(({ value }) => value === code)?.label ?? code;
