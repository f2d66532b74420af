import { useCallback, useLayoutEffect, useMemo, useState } from 'react';
import { useLoad } from '../../../core/rest/useLoad';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { buildDayKey } from '../../timekeeping/shared/buildDayKey';
import { type Day, fetchTimesheetDay } from '../api/dayCalls';
import { addTimeClockDay, selectTimeClocks } from '../state/timeClocksSlice';
import { groupClocks } from './groupClocks';

export type TimesheetDay = ReturnType<typeof useTimesheetDay>;

/** The day that the screen is about. It loads anew whenever the screen opens; without a `workerId` there is none. */
export function useTimesheetDay(workerId: string | undefined, { year, dayOfTheYear }: Day) {
  const { api, quietApi } = useAppContext();
  const dispatch = useStoreDispatch();
  const storedDay = useStoreSelector(
    (state) => selectTimeClocks(state).entities[buildDayKey(year, dayOfTheYear)],
  );
  // Until the day has loaded, the store may hold another worker's, or an old state of this one.
  const [isReady, setIsReady] = useState(false);
  const day = isReady ? storedDay : undefined;

  const load = useCallback(
    async (_: AbortSignal, isUnseen: boolean) => {
      const client = isUnseen ? quietApi : api;
      return workerId ? fetchTimesheetDay(client, workerId, { year, dayOfTheYear }) : undefined;
    },
    [api, quietApi, workerId, year, dayOfTheYear],
  );
  const { data, isLoading, hasFailed, reload, refresh } = useLoad(load);
  // A plain effect would come too late: the old day would be drawn once more.
  useLayoutEffect(() => {
    if (!data) return;
    dispatch(addTimeClockDay({ year, dayOfTheYear, ...data }));
    setIsReady(true);
  }, [dispatch, data, year, dayOfTheYear]);

  const clockIns = useMemo(() => groupClocks(day?.clockIns ?? []), [day]);
  return {
    ...day?.meta,
    shifts: day?.shifts ?? [],
    clockIns,
    timeOffs: day?.timeOffs ?? [],
    history: day?.history ?? [],
    isReady,
    isLoading,
    hasFailed: hasFailed && !isReady,
    /** The day in view is an earlier one: it could not be loaded anew. */
    isOutdated: hasFailed && isReady,
    reload,
    refresh,
  };
}
