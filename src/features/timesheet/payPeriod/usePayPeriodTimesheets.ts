import { useCallback, useEffect } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useLatestCall } from '../../timekeeping/shared/useLatestCall';
import { fetchMyTimesheets, fetchWorkerTimesheets } from '../api/payPeriodCalls';
import type { PayPeriod } from '../state/payPeriodsReducer';
import { setPeriodTimesheets } from '../state/timesheetsReducer';

/**
 * The timesheets of a pay period: a worker's, or those of whoever has signed in. Each period is a call of its own, so
 * the figures of one never stand under the dates of another.
 */
export function usePayPeriodTimesheets(
  { startYear, startDayOfTheYear, endYear, endDayOfTheYear, type }: PayPeriod,
  workerId?: string,
) {
  const { api } = useAppContext();
  const dispatch = useStoreDispatch();
  const isKnown = startDayOfTheYear !== undefined;

  const load = useCallback(async () => {
    const bounds = { startYear, startDayOfTheYear, endYear, endDayOfTheYear };
    return workerId
      ? fetchWorkerTimesheets(api, { ...bounds, workerId })
      : fetchMyTimesheets(api, { ...bounds, payPeriodType: type });
  }, [api, startYear, startDayOfTheYear, endYear, endDayOfTheYear, type, workerId]);
  const [{ value, error }, reload] = useLatestCall(load);
  useEffect(() => {
    if (isKnown) reload();
  }, [isKnown, reload]);

  // The store keeps the last period that has arrived, also while the next one is on its way.
  useEffect(() => {
    if (value) dispatch(setPeriodTimesheets(value.meta, value.summary, value.list));
  }, [dispatch, value]);

  return { timesheets: value, hasFailed: Boolean(error), reload };
}
