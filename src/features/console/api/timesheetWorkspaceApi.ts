import { createApi } from '@reduxjs/toolkit/query/react';
import type { Moment } from '../../../core/dates/moment';
import { callPath } from '../../../core/rest/callPath';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

/** The first and the last day, each at the time of day at which the answer came. */
export interface PayPeriodRange {
  startDate: Moment;
  endDate: Moment;
}

interface PayPeriodRecord {
  startYear: number;
  startDayOfTheYear: number;
  endYear: number;
  endDayOfTheYear: number;
}

/** Pay periods hardly change: their answers stay for an hour after their last use. */
export const timesheetWorkspaceApi = createApi({
  reducerPath: 'timesheetWorkspaceApi',
  baseQuery: appBaseQuery,
  keepUnusedDataFor: 3600,
  endpoints: (build) => ({
    getPayPeriodTypes: build.query<unknown[], void>({
      query: () => '/ta/payPeriods/uniqueTypes',
      transformResponse: (answer: { records: unknown[] }) => answer.records,
    }),
    /** The business's pay periods of one type, oldest first. */
    getPayPeriodsByType: build.query<PayPeriodRange[], { type: string; startDayOfTheWeek: number }>({
      query: ({ type, startDayOfTheWeek }) => ({
        url: callPath`/ta/payPeriods/${type}?sort=startYear,ASC&sort=startDayOfTheYear,ASC`,
        params: { startDayOfTheWeek, size: 200 },
      }),
      transformResponse: (answer: { records: PayPeriodRecord[] }) => readPayPeriods(answer.records),
    }),
  }),
});
joinStore(timesheetWorkspaceApi);

export const { useGetPayPeriodTypesQuery, useGetPayPeriodsByTypeQuery } = timesheetWorkspaceApi;

async function readPayPeriods(records: PayPeriodRecord[]): Promise<PayPeriodRange[]> {
  const { moment } = await import('../../../core/dates/moment');
  const toDate = (year: number, dayOfTheYear: number) => moment().year(year).dayOfYear(dayOfTheYear);
  return records.map(({ startYear, startDayOfTheYear, endYear, endDayOfTheYear }) => ({
    startDate: toDate(startYear, startDayOfTheYear),
    endDate: toDate(endYear, endDayOfTheYear),
  }));
}
