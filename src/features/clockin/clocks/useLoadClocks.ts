import { useCallback } from 'react';
import { askAnew } from '../../../core/rest/shareRequest';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import { fetchMyClocks } from '../api/clockinCalls';
import { sendLeftAnswers } from '../punch/unsettledPunch';
import { clocksFetchFailure, clocksFetchInit, clocksFetchSuccess } from '../state/clocksSlice';

/** Loads the worker's day into the store. It never fails: the store says what has become of it. */
export function useLoadClocks() {
  const { api, quietApi } = useAppContext();
  const dispatch = useStoreDispatch();
  return useCallback(
    async (ask = askAnew) => {
      dispatch(clocksFetchInit());
      try {
        const loaded = await ask(api, 'my clocks', async () => {
          const found = await fetchMyClocks(api);
          sendLeftAnswers(quietApi, found.worker.workerId, found.records);
          return found;
        });
        dispatch(clocksFetchSuccess(loaded));
      } catch {
        dispatch(clocksFetchFailure());
      }
    },
    [api, quietApi, dispatch],
  );
}
