import { useMemo } from 'react';
import type { ApiClient } from '../../../core/rest/ApiClient';
import { askAnew } from '../../../core/rest/shareRequest';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import { fetchMyClocks } from '../api/clockinCalls';
import { sendLeftAnswers } from '../punch/unsettledPunch';
import { clocksFetchFailure, clocksFetchInit, clocksFetchSuccess, selectClocks } from '../state/clocksSlice';

/** Both ways to load the worker's day into the store. */
export function useLoadClocks() {
  const { api, quietApi } = useAppContext();
  const dispatch = useStoreDispatch();
  return useMemo(() => {
    async function fetchDay(client: ApiClient) {
      const found = await fetchMyClocks(client);
      sendLeftAnswers(quietApi, found.worker.workerId, found.records);
      return found;
    }
    return {
      /** Never fails: the store says what has become of it. */
      async load(ask = askAnew) {
        dispatch(clocksFetchInit());
        try {
          dispatch(clocksFetchSuccess(await ask(api, 'my clocks', () => fetchDay(api))));
        } catch {
          dispatch(clocksFetchFailure());
        }
      },
      /** Changes nothing until the answer is there, and fails as the call does. */
      async refresh() {
        const readRecords = () => dispatch((_, getState) => selectClocks(getState()).records);
        const known = readRecords();
        const found = await askAnew(api, 'my clocks', () => fetchDay(quietApi));
        // A punch that was stored meanwhile may be missing in the answer.
        if (readRecords() === known) dispatch(clocksFetchSuccess(found));
      },
    };
  }, [api, quietApi, dispatch]);
}
