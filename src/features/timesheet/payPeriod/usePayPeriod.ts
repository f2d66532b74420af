import { useCallback } from 'react';
import { useLoad } from '../../../core/rest/useLoad';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useFirstAnswer } from '../../../core/store/useFirstAnswer';
import { buildDayKey } from '../../timekeeping/shared/buildDayKey';
import { useCurrentLocationId } from '../../timekeeping/shared/useLocationTAConfig';
import type { Day } from '../api/dayCalls';
import { fetchPayPeriod, readPayPeriod } from '../api/payPeriodCalls';
import { describePayPeriod } from '../api/payPeriodPaths';
import { type PayPeriod, selectPayPeriods, setPayPeriod } from '../state/payPeriodsSlice';

/** The pay period around a day, which loads when the store lacks it. `isEmpty`: the server knows none. */
export function usePayPeriod({ year, dayOfTheYear }: Day, workerId?: string) {
  const { api } = useAppContext();
  // Another location or pay group may have other periods.
  const askedFor = [useCurrentLocationId(), workerId].join();
  const dispatch = useStoreDispatch();
  const stored = useStoreSelector(
    (state) => selectPayPeriods(state).entities[buildDayKey(year, dayOfTheYear)],
  );
  const isReady = stored?.askedFor === askedFor;

  const load = useCallback(async () => {
    const { meta, record } = await fetchPayPeriod(api, { year, dayOfTheYear, workerId });
    dispatch(setPayPeriod({ year, dayOfTheYear, meta: { ...meta, askedFor }, record }));
  }, [api, dispatch, year, dayOfTheYear, workerId, askedFor]);
  const { hasFailed, reload } = useLoad(load, !isReady);

  const first = useFirstAnswer(describePayPeriod({ year, dayOfTheYear, workerId }), readPayPeriod);
  const period: PayPeriod = isReady ? stored : { ...first?.meta, ...first?.record };
  return {
    period,
    /** Whether the store has the period. An early answer may show it sooner. */
    isReady,
    isLoading: period.total === undefined && !hasFailed,
    isEmpty: period.total === 0,
    hasFailed,
    reload,
  };
}
