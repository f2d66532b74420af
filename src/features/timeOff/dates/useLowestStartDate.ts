import { skipToken } from '@reduxjs/toolkit/query';
import { formatIsoDate } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useGetTimeOffConfigQuery } from '../api/timeOffApi';

/** The first day that time off for this reason may start on. Empty while any day will do. */
export function useLowestStartDate(timeOffReasonId: string) {
  const workerId = useCurrentProfile()?.workerId;
  const { currentData, isFetching } = useGetTimeOffConfigQuery(
    workerId && timeOffReasonId ? { timeOffReasonId, workerId } : skipToken,
  );
  const days = currentData?.howLongInPastAllowToRequestTimeOff;
  return {
    lowestDate: days === undefined ? '' : formatIsoDate(moment().subtract(days, 'days')),
    isFetching,
  };
}
