import { useState } from 'react';
import { formatDateRange } from '../../../core/dates/formatDates';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { useAppState } from '../../../core/session/AppContext';
import { useFreshQueries } from '../../../core/store/useFreshQueries';
import { useGetTimesheetsQuery, type WeekTimesheet } from '../api/timesheetApi';
import { findWeekStart } from './findWeekStart';

/** A worker's scheduled week, and the ways to the weeks around it. */
export function useWeek(shownWorkerId?: string) {
  const { business, profile } = useAppState();
  const findPresent = () => findWeekStart(business?.firstDayOfWeek);
  const [present, setPresent] = useState(findPresent);
  const [start, setStart] = useState(present);
  const week = useGetTimesheetsQuery({
    workerId: shownWorkerId || profile?.workerId || '',
    locationId: business?.businessId,
    year: start.year(),
    weekStartDayOfTheYear: start.dayOfYear(),
  });
  const { currentData, refetch } = week;
  const isLoading = week.isFetching && !currentData;

  useFreshQueries(week);
  useSeenAgain(() => {
    const nextPresent = findPresent();
    setPresent(nextPresent);
    // Somebody who has gone to another week stays there.
    if (start.isSame(present)) setStart(nextPresent);
  });

  // The title stays that of the week before until the next one is there.
  const [settledStart, setSettledStart] = useState(start);
  if (!isLoading && settledStart !== start) setSettledStart(start);

  const timesheets = currentData ?? [];
  const step = (days: number) => (isLoading ? undefined : () => setStart(start.clone().add(days, 'days')));
  return {
    title: formatDateRange(settledStart, settledStart.clone().add(6, 'days')),
    isLoading,
    hasFailed: week.isError && !currentData,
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
