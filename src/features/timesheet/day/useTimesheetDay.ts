import { useCallback, useEffect, useMemo } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { buildDayKey } from '../../timekeeping/shared/buildDayKey';
import { useLatestCall } from '../../timekeeping/shared/useLatestCall';
import { type Day, fetchTimesheetDay } from '../api/dayCalls';
import { addTimeClockDay } from '../state/timeClocksReducer';
import { groupClocks } from './groupClocks';

/** A day of the worker whom the screen is about. The store keeps it, so the tabs of the screen share one request. */
export function useTimesheetDay(workerId: string | undefined, { year, dayOfTheYear }: Day) {
  const { api } = useAppContext();
  const dispatch = useStoreDispatch();
  const day = useStoreSelector(({ timeClocks }) => timeClocks.entities[buildDayKey(year, dayOfTheYear)]);
  const isReady = Boolean(day);

  const load = useCallback(async () => {
    return workerId ? fetchTimesheetDay(api, workerId, { year, dayOfTheYear }) : undefined;
  }, [api, workerId, year, dayOfTheYear]);
  const [{ loading, value, error }, reload] = useLatestCall(load);
  useEffect(() => {
    if (!isReady) reload();
  }, [isReady, reload]);
  useEffect(() => {
    if (!value) return;
    const { meta, shifts, clockIns, timeOffs, history } = value;
    dispatch(addTimeClockDay(year, dayOfTheYear, meta, shifts, clockIns, timeOffs, history));
  }, [dispatch, value, year, dayOfTheYear]);

  const clockIns = useMemo(() => groupClocks(day?.clockIns ?? []), [day]);
  return {
    ...day?.meta,
    shifts: day?.shifts ?? [],
    clockIns,
    timeOffs: day?.timeOffs ?? [],
    history: day?.history ?? [],
    isReady,
    isLoading: loading,
    hasFailed: Boolean(error),
    reload,
  };
}
