import { useCallback, useEffect } from 'react';
import { askAnew, shareRequest } from '../../../core/rest/shareRequest';
import { useAppContext, useAppState } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import {
  useCurrentLocationId,
  useCurrentLocationTAConfig,
  useLocationTAConfig,
} from '../../timekeeping/shared/useLocationTAConfig';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { fetchMyClocks } from '../api/clockinCalls';
import { sendLeftAnswers } from '../punch/unsettledPunch';
import { clocksFetchFailure, clocksFetchInit, clocksFetchSuccess, selectClocks } from '../state/clocksSlice';
import { locateWorker } from './locateWorker';
import { buildShiftRuns, hasLeft } from './shiftRuns';

/**
 * The worker, and where their punches say that they are. All loads with the first use in a screen, once the rules of the
 * location are there; after a failure `reload` asks again.
 */
export function useClockStore() {
  const { api, quietApi } = useAppContext();
  const dispatch = useStoreDispatch();
  const { isReady: hasRules } = useCurrentLocationTAConfig();
  const { records, shifts, worker, fetchingStatus } = useStoreSelector(selectClocks);

  const loadClocks = useCallback(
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

  const isNeeded = hasRules && fetchingStatus === FetchingStatus.Initial;
  useEffect(() => {
    if (isNeeded) loadClocks(shareRequest);
  }, [isNeeded, loadClocks]);

  const last = records.at(-1);
  const { config, business } = usePlace(
    last && !hasLeft(last) ? buildShiftRuns(records).at(-1)?.locationId : undefined,
  );
  const roles = useEnterpriseWorkerRoles(shifts.some(({ shiftSegments }) => shiftSegments?.segments?.[1]));
  const needed = [business, roles];
  const failed = needed.filter(({ hasFailed }) => hasFailed);

  const day = locateWorker({ records, shifts, config, business, roles: roles.list });
  return {
    ...day,
    /** Each with the shift that it belongs to. */
    records: day.runs.flatMap(({ progress }) => progress),
    worker,
    isReady:
      Object.keys(worker).length > 0 &&
      !failed.length &&
      ![config, ...needed].some(({ isLoading }) => isLoading),
    isLoading: fetchingStatus === FetchingStatus.Fetching,
    hasFailed: fetchingStatus === FetchingStatus.Failure || failed.length > 0,
    reload: () => Promise.all([loadClocks(), ...failed.map((source) => source.reload())]),
  };
}

/**
 * The rules and hours of the place where somebody is on the clock. Those of its own location the app brings along, and its
 * rules count where a place has none any more: who has worked there must be able to clock in elsewhere.
 */
function usePlace(punchedAt?: string) {
  const { business } = useAppState();
  const currentId = useCurrentLocationId();
  const id = punchedAt || currentId;
  const isHere = id === business?.businessId;
  const elsewhere = useBusinessById(isHere ? undefined : punchedAt);
  const config = useLocationTAConfig(id);
  const currentConfig = useCurrentLocationTAConfig();
  return {
    config: config.hasFailed ? currentConfig : config,
    business: isHere ? { ...elsewhere, ...business } : elsewhere,
  };
}

/** The worker with the state of their loading. */
export function useClockInWorker() {
  const { worker, isReady, isLoading, reload } = useClockStore();
  return { ...worker, isReady, isLoading, reload };
}
