import { useLayoutEffect, useState } from 'react';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { useStoreDispatch } from '../../../core/store/hooks';
import { setProps } from '../state/clocksV2Slice';
import { DayClocksRoot } from './DayClocksRoot';

interface DayClocksProps {
  timesheetId?: string;
  dayOfYear: number;
  year: number;
  readOnly?: boolean;
  /** Whose day it is, when it has no timesheet yet. */
  workerId?: string;
}

/** The clocks of one day, to look at or to correct. The host says when to save. */
export function DayClocks({
  timesheetId = '',
  dayOfYear,
  year,
  readOnly = false,
  workerId = '',
}: DayClocksProps) {
  const dispatch = useStoreDispatch();
  const day = [timesheetId, workerId, year, dayOfYear, readOnly].join();
  const [storedDay, setStoredDay] = useState<string>();
  useLayoutEffect(() => {
    dispatch(setProps({ timesheetId, workerId, readOnly, timesheetDate: dateOfDay(year, dayOfYear) }));
    setStoredDay(day);
  }, [dispatch, day, timesheetId, workerId, readOnly, year, dayOfYear]);
  return storedDay === day && <DayClocksRoot key={day} />;
}
