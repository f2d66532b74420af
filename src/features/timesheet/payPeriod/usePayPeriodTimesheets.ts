import { useCallback, useEffect } from 'react';
import { useLoad } from '../../../core/rest/useLoad';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useFirstAnswer } from '../../../core/store/useFirstAnswer';
import { fetchTimesheets, readTimesheets } from '../api/payPeriodCalls';
import { describeTimesheets } from '../api/payPeriodPaths';
import { selectTimesheets, setPeriodTimesheets } from '../state/timesheetsSlice';
import type { usePayPeriod } from './usePayPeriod';

/**
 * The timesheets of a pay period: a worker's, or those of whoever has signed in. Each period is a call of its own, so
 * the figures of one never stand under the dates of another.
 */
export function usePayPeriodTimesheets(
  { period, isReady }: Pick<ReturnType<typeof usePayPeriod>, 'period' | 'isReady'>,
  workerId?: string,
) {
  const { api, quietApi } = useAppContext();
  const dispatch = useStoreDispatch();
  const path = describeTimesheets(period, workerId);
  const isKnown = isReady && period.startDayOfTheYear !== undefined;

  const load = useCallback(
    (_: AbortSignal, isUnseen: boolean) => fetchTimesheets(isUnseen ? quietApi : api, path),
    [api, quietApi, path],
  );
  const { data, isLoading, hasFailed, reload, refresh } = useLoad(load, isKnown);

  // The store keeps the last period that has arrived, also while the next one is on its way.
  useEffect(() => {
    if (data) dispatch(setPeriodTimesheets(data));
  }, [dispatch, data]);

  const first = useFirstAnswer(path, readTimesheets);
  const hasNone = useStoreSelector((state) => selectTimesheets(state).meta.total === null);
  const latest = isLoading ? undefined : data;
  return { timesheets: latest ?? (hasNone ? first : undefined), hasFailed, reload, refresh };
}
