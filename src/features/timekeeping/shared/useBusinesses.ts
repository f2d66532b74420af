import { useCallback, useEffect } from 'react';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { shareRequest } from '../../../core/rest/shareRequest';
import { useLoad, useLoadState } from '../../../core/rest/useLoad';
import { useAppContext, useAppState } from '../../../core/session/AppContext';
import {
  fetchBusiness,
  fetchNearbyLocations,
  fetchWorkerLocations,
  searchMyLocations,
} from '../api/businessCalls';
import { useBusinessesStore } from './BusinessesProvider';

/** How long somebody pauses before their search goes out. */
const SEARCH_PAUSE_MS = 1200;

/**
 * The record of a location, which loads when it isn't there. After a failure `reload` asks again. Of a location that is gone,
 * or closed to the worker, there is nothing but its id.
 */
export function useBusinessById(businessId?: string | null) {
  const { api } = useAppContext();
  const { state, dispatch } = useBusinessesStore();
  const business = state.entities[businessId ?? ''];
  const isReady = Object.keys(business ?? {}).length > 0;
  const load = useCallback(async () => {
    if (!businessId) return;
    const entity = await shareRequest(api, `business ${businessId}`, () =>
      fetchBusiness(api, businessId).catch((error: Partial<ApiErrorBody>) => {
        if (error.status === 404 || error.status === 403) return { businessId };
        throw error;
      }),
    );
    dispatch({ type: 'ADD', payload: { id: businessId, entity } });
  }, [api, businessId, dispatch]);
  return { ...business, isReady, ...useLoadState(Boolean(businessId) && !isReady, load) };
}

export const useCurrentBusinessById = () => useBusinessById(useAppState().business?.businessId);

/** The locations near another one. */
export function useNearbyLocations(businessId?: string | null) {
  const { api } = useAppContext();
  const { state, dispatch } = useBusinessesStore();
  const load = useCallback(
    async (signal: AbortSignal) => {
      if (!businessId) return;
      const request = () => fetchNearbyLocations(api, businessId);
      const found = await shareRequest(api, `locations near ${businessId}`, request);
      if (!signal.aborted) dispatch({ type: 'SET_NEARBY', payload: found });
    },
    [api, businessId, dispatch],
  );
  return { list: useRecords(state.listNearby), ...useLoadState(Boolean(businessId), load) };
}

/** Where a worker may clock in. */
export function useWorkerLocations(workerId?: string | null) {
  const { api } = useAppContext();
  const { state, dispatch } = useBusinessesStore();
  const load = useCallback(
    async (signal: AbortSignal) => {
      if (!workerId) return;
      const found = await fetchWorkerLocations(api, workerId);
      if (!signal.aborted) dispatch({ type: 'SET_BY_WORKER', payload: found });
    },
    [api, workerId, dispatch],
  );
  return { list: useRecords(state.listByWorker), isLoading: useLoad(Boolean(workerId), load) };
}

/** The locations of the worker who has signed in that match a text. They load when the typing pauses. */
export function useMyLocationsSearch(search = '') {
  const { api } = useAppContext();
  const { state, dispatch } = useBusinessesStore();
  const load = useCallback(
    async (signal: AbortSignal) => {
      await new Promise((resolve) => setTimeout(resolve, SEARCH_PAUSE_MS));
      if (signal.aborted) return;
      const found = await searchMyLocations(api, search);
      if (!signal.aborted) dispatch({ type: 'SET_BY_ME', payload: found });
    },
    [api, search, dispatch],
  );
  useEffect(() => () => dispatch({ type: 'CLEAR_ME' }), [dispatch]);
  return { list: useRecords(state.listByMe), ...useLoadState(true, load) };
}

function useRecords(ids: string[]) {
  const { entities } = useBusinessesStore().state;
  return ids.flatMap((id) => entities[id] ?? []);
}
