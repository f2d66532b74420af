import { useCallback, useState } from 'react';
import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useLoad } from '../../../core/rest/useLoad';
import { useShareAnswer, useShared } from '../../../core/rest/useShared';
import { useAppContext, useAppState } from '../../../core/session/AppContext';
import { fetchBusiness } from '../../../core/session/fetchBusiness';
import type { Business } from '../../../core/session/sessionRecords';
import { fetchNearbyLocations, fetchWorkerLocations, searchMyLocations } from '../api/businessCalls';

/** How long somebody pauses before their search goes out. */
const SEARCH_PAUSE_MS = 1200;

/** For a location that is gone, or closed to the worker, the record has nothing but its id. */
const findBusiness = (api: ApiClient, businessId: string): Promise<Partial<Business>> =>
  fetchBusiness(api, businessId).catch((error: Partial<ApiErrorBody>) => {
    if (error.status === 404 || error.status === 403) return { businessId };
    throw error;
  });

/** The record of a location. After a failure `reload` asks again. */
export function useBusinessById(businessId?: string | null) {
  const { business, businessLoaded, relyOnPassedSetup } = useAppState();
  // The session has the record of its own location already. A record that the host has passed may lack fields.
  const isHere = businessLoaded && !relyOnPassedSetup && business?.businessId === businessId;
  const { data = isHere ? business : undefined, ...loading } = useShared(!isHere && findBusiness, businessId);
  return { ...data, isReady: Object.keys(data ?? {}).length > 0, ...loading };
}

export const useCurrentBusinessById = () => useBusinessById(useAppState().business?.businessId);

/**
 * Gives a function that shares a location's record, taken from a list. Once somebody has chosen that location,
 * `useBusinessById` has it at once.
 */
export const useShareBusiness = () => useShareAnswer(findBusiness);

/** The locations near another one. */
export function useNearbyLocations(businessId?: string | null) {
  const { data: list = [], ...loading } = useShared(fetchNearbyLocations, businessId);
  return { list, ...loading };
}

/** Where a worker may clock in. */
export function useWorkerLocations(workerId?: string | null) {
  const { data: list = [], isLoading } = useShared(fetchWorkerLocations, workerId);
  return { list, isLoading };
}

/** The locations of the worker who has signed in that match a text. They load when the typing pauses. */
export function useMyLocationsSearch(search = '') {
  const { api } = useAppContext();
  const [found, setFound] = useState<Business[]>([]);
  const load = useCallback(
    async (signal: AbortSignal) => {
      await new Promise((resolve) => setTimeout(resolve, SEARCH_PAUSE_MS));
      if (signal.aborted) return;
      const locations = await searchMyLocations(api, search);
      if (!signal.aborted) setFound(locations);
    },
    [api, search],
  );
  return { ...useLoad(load), list: found };
}
