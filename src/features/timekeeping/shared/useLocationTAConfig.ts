import { useCallback, useEffect } from 'react';
import { shareRequest } from '../../../core/rest/shareRequest';
import { useAppContext, useAppState } from '../../../core/session/AppContext';
import { findLocationId } from '../../../core/session/findLocationId';
import { useAfterAppError } from '../../../core/session/useAfterAppError';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { fetchLocationTAConfig } from '../api/settingsCalls';
import { configFetchFailure, configFetchInit, configFetchSuccess, selectConfig } from '../state/configSlice';

/**
 * The rules of a location, which load with their first use. `isLoading` holds from the first render on and always ends:
 * in `isReady`, or in `hasFailed`, from where they load again when the connection is back, or with `reload`. An answer
 * without rules is a failure too.
 */
export function useLocationTAConfig(businessId?: string | null) {
  const { api } = useAppContext();
  const dispatch = useStoreDispatch();
  const entry = useStoreSelector((state) => selectConfig(state).entities[businessId ?? '']);
  const isReady = Object.keys(entry?.attributes ?? {}).length > 0;
  const hasEnded = entry && entry.fetchingStatus !== FetchingStatus.Fetching;

  const reload = useCallback(async () => {
    if (!businessId) return;
    dispatch(configFetchInit({ businessId }));
    try {
      const load = () => fetchLocationTAConfig(api, businessId);
      const { attributes } = await shareRequest(api, `settings of ${businessId}`, load);
      dispatch(configFetchSuccess({ businessId, attributes }));
    } catch {
      dispatch(configFetchFailure({ businessId }));
    }
  }, [api, businessId, dispatch]);

  useEffect(() => {
    if (!isReady) reload();
  }, [isReady, reload]);

  const hasFailed = !isReady && Boolean(hasEnded);
  useAfterAppError(() => hasFailed && reload());

  return {
    ...entry?.attributes,
    isReady,
    isLoading: Boolean(businessId) && !isReady && !hasEnded,
    hasFailed,
    reload,
  };
}

export const useCurrentLocationId = () => findLocationId(useAppState());

/** The rules of that location. Without one this counts as failed: there is nothing to wait for. */
export function useCurrentLocationTAConfig() {
  const id = useCurrentLocationId();
  const config = useLocationTAConfig(id);
  return { ...config, hasFailed: config.hasFailed || !id };
}
