import { useCallback, useEffect } from 'react';
import { shareRequest } from '../../../core/rest/shareRequest';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { fetchMyClocks } from '../api/clockinCalls';
import { clocksFetchFailure, clocksFetchInit, clocksFetchSuccess } from '../state/clocksReducer';
import { getActiveLastRecord } from './getActiveLastRecord';
import { getOfferedShifts } from './getOfferedShifts';
import { pairRecordsWithShifts } from './pairRecordsWithShifts';

/**
 * The worker's punches and the shifts that they can clock in to. They load with the first use in a screen, once the rules
 * of the location are there; after a failure `reload` asks again.
 */
export function useClockStore() {
  const { api, appState } = useAppContext();
  const dispatch = useStoreDispatch();
  const findLastRecord = useFindLastRecord();
  const { isReady: hasRules } = useCurrentLocationTAConfig();
  const timeZone = appState.business?.timeZone;
  const { records, shifts, worker, fetchingStatus } = useStoreSelector(({ clocks }) => clocks);

  const reload = useCallback(async () => {
    dispatch(clocksFetchInit());
    try {
      const answer = await shareRequest(api, 'my clocks', () => fetchMyClocks(api));
      const last = findLastRecord(answer.records);
      const offered = getOfferedShifts(answer.shifts, answer.records, timeZone, last);
      dispatch(
        clocksFetchSuccess(pairRecordsWithShifts(answer.records, offered, !last), offered, answer.worker),
      );
    } catch {
      dispatch(clocksFetchFailure());
    }
  }, [api, dispatch, findLastRecord, timeZone]);

  const isNeeded = hasRules && fetchingStatus === FetchingStatus.Initial;
  useEffect(() => {
    if (isNeeded) reload();
  }, [isNeeded, reload]);

  const lastRecord = findLastRecord(records);
  return {
    records,
    /** Null when there is none that still counts. */
    lastRecord,
    shifts,
    worker,
    isEmpty: !lastRecord,
    isReady: Object.keys(worker).length > 0,
    isLoading: fetchingStatus === FetchingStatus.Fetching,
    hasFailed: fetchingStatus === FetchingStatus.Failure,
    reload,
  };
}

function useFindLastRecord() {
  const { business } = useAppContext().appState;
  const { maxWorkDurationMinutes, missedClockoutThresholdMins, timeClockMissedClockOutCondition } =
    useCurrentLocationTAConfig();
  return useCallback(
    (records: ClockRecord[]) =>
      getActiveLastRecord(
        records.at(-1),
        maxWorkDurationMinutes,
        missedClockoutThresholdMins,
        business,
        timeClockMissedClockOutCondition,
      ),
    [business, maxWorkDurationMinutes, missedClockoutThresholdMins, timeClockMissedClockOutCondition],
  );
}

/** The worker with the state of their loading. */
export function useClockInWorker() {
  const { worker, isReady, isLoading, reload } = useClockStore();
  return { ...worker, isReady, isLoading, reload };
}
