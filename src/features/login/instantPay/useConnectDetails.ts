import { useCallback, useState } from 'react';
import { useLoadState } from '../../../core/rest/useLoad';
import { useTavrinProfile } from '../../../core/session/AppContext';
import { type LocationOption, useLocationOptions } from '../../../ui/forms/useLocationOptions';
import { getUserConsentDetails, type UserConsentDetails } from '../../person/api/instantPayCalls';
import { useSignInApi } from '../../person/shared/signInApi';

/** What the worker is about to share beside the profile, and the names of where they live. */
export function useConnectDetails() {
  const api = useSignInApi();
  const { country = '', state = '' } = useTavrinProfile();
  const loadOptions = useLocationOptions();
  const [consent, setConsent] = useState<UserConsentDetails>();
  const [places, setPlaces] = useState<{ countries: LocationOption[]; states: LocationOption[] }>();

  const loadConsent = useCallback(async () => setConsent((await getUserConsentDetails(api)) || {}), [api]);
  const loadPlaces = useCallback(async () => {
    const [countries, states] = await Promise.all([loadOptions('country'), loadOptions('state', country)]);
    setPlaces({ countries, states });
  }, [loadOptions, country]);

  const consentLoad = useLoadState(true, loadConsent);
  const placesLoad = useLoadState(true, loadPlaces);
  return {
    consent,
    countryName: findName(country, places?.countries),
    stateName: findName(state, places?.states),
    isLoading: (consentLoad.isLoading && !consent) || (placesLoad.isLoading && !places),
    hasFailed: consentLoad.hasFailed,
    reload: consentLoad.reload,
  };
}

/** A code says less than a name, but enough. */
const findName = (code: string, options: LocationOption[] = []) =>
  options.find(({ value }) => value === code)?.label ?? code;
