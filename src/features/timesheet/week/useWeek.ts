import { useState } from 'react';
import { formatDateRange } from '../../../core/dates/formatDates';
import { useAppState } from '../../../core/session/AppContext';
import { useGetTimesheetsQuery, type WeekTimesheet } from '../api/timesheetApi';
import { findWeekStart } from './findWeekStart';

/** A worker's scheduled week, and the ways to the weeks around it. */
export function useWeek(shownWorkerId?: string) {
  const { business, profile } = useAppState();
  const [start, setStart] = useState(() => findWeekStart(business?.firstDayOfWeek));
  const { currentData, isFetching, isError, refetch } = useGetTimesheetsQuery({
    workerId: shownWorkerId || profile?.workerId || '',
    locationId: business?.businessId,
    year: start.year(),
    weekStartDayOfTheYear: start.dayOfYear(),
  });

  // The title stays that of the week before until the next one is there.
  const [settledStart, setSettledStart] = useState(start);
  if (!isFetching && settledStart !== start) setSettledStart(start);

  const timesheets = currentData ?? [];
  const step = (days: number) => (isFetching ? undefined : () => setStart(start.clone().add(days, 'days')));
  return {
    title: formatDateRange(settledStart, settledStart.clone().add(6, 'days')),
    isLoading: isFetching,
    hasFailed: isError,
    reload: refetch,
    goToPrevious: step(-7),
    goToNext: step(7),
    shifts: timesheets.flatMap(({ shifts }) => shifts),
    hours: addUp(timesheets, 'hoursScheduled'),
    pay: addUp(timesheets, 'estimatedPay'),
  };
}

/** Nothing when a part of the week has shifts and not its figure: the sum would be wrong. */
function addUp(timesheets: WeekTimesheet[], name: 'hoursScheduled' | 'estimatedPay') {
  const isKnown = timesheets.every((timesheet) => timesheet[name] !== undefined || !timesheet.shifts.length);
  return isKnown ? timesheets.reduce((sum, timesheet) => sum + (timesheet[name] ?? 0), 0) : undefined;
}
