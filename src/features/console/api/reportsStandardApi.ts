/*
 * Lists the standard reports, follows their status for a week and exports them as text. Both
 * status queries provide a tag that carries the report type, and refreshReportStandard invalidates
 * that tag, which makes the statuses in use load again. Exports and the data dictionary stand
 * outside this cycle and carry no tags.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { asFreshText, type Fields, takeRecord, takeRecords } from './readAnswers';

interface WeeklyReport {
  type: string;
  startOfWeek: string;
}

/** The reports that every enterprise has, week by week. */
export const reportsStandardApi = createApi({
  reducerPath: 'reportsStandardApi',
  baseQuery: appBaseQuery,
  tagTypes: ['ReportsStandard', 'ReportStandardStatus'],
  endpoints: (build) => ({
    reportsStandard: build.query<Fields[], void>({
      query: () => '/kpi/accessibleKPIReports',
      transformResponse: takeRecords,
      providesTags: ['ReportsStandard'],
    }),
    reportStandardStatus: build.query<Fields | null, WeeklyReport>({
      query: ({ type, startOfWeek }) => ({ url: '/kpi/getReportStatus', params: { type, startOfWeek } }),
      // The status is the first of `kpis`; a missing, null or empty list gives null.
      transformResponse: ({ kpis }: { kpis?: Fields[] | null }) => kpis?.[0] ?? null,
      // The id is the type alone, without the week, so refreshing one week of a type reloads each
      // status in use of that type, whatever its week. It comes from the argument and not from the
      // answer, so a status that failed to load is tagged as well and is tried again.
      providesTags: (_status, _error, { type }) => [{ type: 'ReportStandardStatus', id: type }],
    }),
    reportStandardStatusAllLocations: build.query<Fields, WeeklyReport>({
      query: ({ type, startOfWeek }) => ({
        url: '/integration/getAggregatedReportStatus',
        params: { type, startOfWeek },
      }),
      transformResponse: takeRecord,
      providesTags: (_status, _error, { type }) => [{ type: 'ReportStandardStatus', id: type }],
    }),
    refreshReportStandard: build.mutation<unknown, WeeklyReport>({
      query: ({ type, startOfWeek }) => ({ url: '/kpi/refreshReport', params: { type, startOfWeek } }),
      invalidatesTags: (_answer, _error, { type }) => [{ type: 'ReportStandardStatus', id: type }],
    }),
    exportReportStandard: build.query<string, WeeklyReport>({
      // Differs from the export of all locations in its address and in both flags: this one asks
      // for a refresh, the other does not.
      query: ({ type, startOfWeek }) => ({
        url: '/kpi/exportReport',
        params: { type, startOfWeek, allLocations: false, refresh: true },
        ...asFreshText,
      }),
    }),
    exportReportStandardAllLocations: build.query<string, WeeklyReport>({
      query: ({ type, startOfWeek }) => ({
        url: '/integration/exportReport',
        params: { type, startOfWeek, allLocations: true, refresh: false },
        ...asFreshText,
      }),
    }),
    downloadReportStandardDataDictionary: build.query<string, { type: string }>({
      query: ({ type }) => ({ url: '/kpi/getDataDictionary', params: { type }, ...asFreshText }),
    }),
  }),
});
joinStore(reportsStandardApi);
