import { useEffect } from 'react';
import { shareRequest } from '../../../core/rest/shareRequest';
import { useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { useCurrentLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { selectClocks } from '../state/clocksSlice';
import { locateOnce } from './locateOnce';
import { buildShiftRuns, hasLeft } from './shiftRuns';
import { useLoadClocks } from './useLoadClocks';
import { useRulesOfPlace } from './useRulesOfPlace';
import { useWhenSettled } from './useWhenSettled';

/**
 * The worker, their punches, and where those put them. All loads with the first use in a screen, once the rules of the
 * location are there. `reload` asks again, also after a failure, and resolves with the new answer: the screen that
 * calls it was drawn with the old one.
 */
export function useClockStore() {
  const { isReady: hasRules } = useCurrentLocationTAConfig();
  const { records, shifts, worker, knownAt, fetchingStatus } = useStoreSelector(selectClocks);
  const { load } = useLoadClocks();
  const isNeeded = hasRules && fetchingStatus === FetchingStatus.Initial;
  useEffect(() => {
    if (isNeeded) load(shareRequest);
  }, [isNeeded, load]);

  const last = records.at(-1);
  const { config, business } = useRulesOfPlace(
    last && !hasLeft(last) ? buildShiftRuns(records).at(-1)?.locationId : undefined,
  );
  const roles = useEnterpriseWorkerRoles(shifts.some(({ shiftSegments }) => shiftSegments?.segments?.[1]));
  const needed = [business, roles];
  const failed = needed.filter(({ hasFailed }) => hasFailed);
  const isWaiting = [config, ...needed].some(({ isLoading }) => isLoading);
  const isLoading = fetchingStatus === FetchingStatus.Fetching;

  const { maxWorkDurationMinutes, missedClockoutThresholdMins, timeClockMissedClockOutCondition } = config;
  const { timeZone, hours } = business;
  const day = {
    records,
    shifts,
    config: { maxWorkDurationMinutes, missedClockoutThresholdMins, timeClockMissedClockOutCondition },
    business: { timeZone, hours },
    roles: roles.list,
  };
  const clocks = {
    ...locateOnce(day, knownAt),
    worker,
    isReady: Object.keys(worker).length > 0 && !failed.length && !isWaiting,
    isLoading,
    hasFailed: fetchingStatus === FetchingStatus.Failure || failed.length > 0,
  };
  const whenSettled = useWhenSettled(clocks, !isLoading && !isWaiting);
  return {
    ...clocks,
    async reload() {
      await Promise.all([load(), ...failed.map((source) => source.reload())]);
      return whenSettled();
    },
  };
}

/** The worker with the state of their loading. */
export function useClockInWorker() {
  const { worker, isReady, isLoading, reload } = useClockStore();
  return { ...worker, isReady, isLoading, reload };
}
