import { useCallback, useEffect } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { buildDayKey } from '../../timekeeping/shared/buildDayKey';
import { useLatestCall } from '../../timekeeping/shared/useLatestCall';
import type { Day } from '../api/dayCalls';
import { fetchPayPeriod } from '../api/payPeriodCalls';
import { type PayPeriod, setPayPeriod } from '../state/payPeriodsReducer';

/** The pay period around a day, which loads when the store lacks it. `isEmpty`: the server knows none. */
export function usePayPeriod({ year, dayOfTheYear }: Day, workerId?: string) {
  const { api } = useAppContext();
  const dispatch = useStoreDispatch();
  const stored = useStoreSelector(({ payPeriods }) => payPeriods.entities[buildDayKey(year, dayOfTheYear)]);
  // Another pay group may have other periods.
  const isReady = typeof stored?.total === 'number' && stored.askedForWorkerId === workerId;

  const load = useCallback(async () => {
    const { meta, record } = await fetchPayPeriod(api, { year, dayOfTheYear, workerId });
    dispatch(setPayPeriod(year, dayOfTheYear, { ...meta, askedForWorkerId: workerId }, record));
    return true;
  }, [api, dispatch, year, dayOfTheYear, workerId]);
  const [{ value: hasAnswer, error }, reload] = useLatestCall(load);
  useEffect(() => {
    if (!isReady) reload();
  }, [isReady, reload]);

  const period: PayPeriod = isReady ? stored : {};
  return {
    period,
    isReady,
    isEmpty: isReady && stored.total === 0,
    hasFailed: !isReady && Boolean(hasAnswer || error),
    reload,
  };
}
