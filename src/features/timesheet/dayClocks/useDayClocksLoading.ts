import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { useFreshQueries } from '../../../core/store/useFreshQueries';
import { ScheduleLevel } from '../../../core/vocabulary/ScheduleLevel';
import { type TimesheetRecord, useGetTimesheetByIdQuery } from '../api/clocksV2Api';
import { useGetTAConfigQuery } from '../api/taConfigApi';
import { selectClocksV2, setReadOnly, setShiftBasedClocks } from '../state/clocksV2Slice';
import { dayClockLocationIds } from './dayClockLocationIds';
import { expectedDayClocks } from './expectedDayClocks';
import { useDayLookups } from './useDayLookups';

/** The timesheet of the day, once all is there that its rows show. After a failure `reload` asks again. */
export function useDayClocksLoading() {
  const { timesheetId, workerId, readOnly } = useStoreSelector(selectClocksV2);
  const settings = useGetTAConfigQuery({ level: ScheduleLevel.Location });
  // The worker may have punched since somebody last looked at the day.
  const timesheet = useGetTimesheetByIdQuery(
    { timesheetId },
    { skip: !timesheetId, refetchOnMountOrArgChange: true },
  );
  // Only for people who look: somebody who corrects the day would lose their changes.
  useFreshQueries(...(readOnly ? [timesheet] : []));
  const emptyRecord = useMemo<TimesheetRecord>(
    () => ({ clockIns: [], shifts: [], workerEngagementApi: { workerId } }),
    [workerId],
  );
  const record = timesheetId ? timesheet.data : emptyRecord;
  const failed = [settings, timesheet].filter(({ isError }) => isError);
  const isSettled = !timesheet.isFetching && !settings.isLoading && !failed.length;
  const isPrepared = usePreparation(isSettled ? record : undefined);
  return {
    record: isPrepared ? record : undefined,
    hasFailed: failed.length > 0,
    reload: () => Promise.all(failed.map(({ refetch }) => refetch())),
  };
}

/** Loads the places and roles of the day, and finds out what its schedule called for. */
function usePreparation(record?: TimesheetRecord) {
  const { hasPermission } = useAppContext();
  const dispatch = useStoreDispatch();
  const { readOnly } = useStoreSelector(selectClocksV2);
  const lookups = useDayLookups();
  const [prepared, setPrepared] = useState<TimesheetRecord>();

  const prepare = useEffectEvent(async ({ clockIns, shifts, readOnly: isClosed }: TimesheetRecord) => {
    dispatch(setReadOnly(readOnly || Boolean(isClosed) || !hasPermission('editOther.clockin')));
    const places = dayClockLocationIds({ clockIns, shifts });
    const [expected] = await Promise.all([
      expectedDayClocks(shifts, lookups),
      ...places.flatMap((id) => [lookups.findLocation(id), lookups.findRole(id)]),
    ]);
    return expected;
  });

  useEffect(() => {
    setPrepared(undefined);
    if (!record) return;
    let isWanted = true;
    // Without the schedule the clocks can be corrected all the same.
    const preparing = prepare(record).catch(() => []);
    preparing.then((expected) => {
      if (!isWanted) return;
      dispatch(setShiftBasedClocks(expected));
      setPrepared(record);
    });
    return () => {
      isWanted = false;
    };
  }, [record, dispatch]);

  return Boolean(record) && prepared === record;
}
