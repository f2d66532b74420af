/*
 * Reads the single configuration of type RestrictedReports and writes it back. Saving invalidates
 * the tag that the query provides, so a page in use gets the configuration as the server now holds
 * it.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { Fields } from './readAnswers';

interface ReportsConfiguration extends Fields {
  kpiReports?: unknown;
}

/** Who may open which of the standard reports. */
export const reportsStandardConfigurationApi = createApi({
  reducerPath: 'reportsStandardConfigurationApi',
  baseQuery: appBaseQuery,
  tagTypes: ['ReportsStandardConfiguration'],
  endpoints: (build) => ({
    reportsConfiguration: build.query<ReportsConfiguration & { reports: unknown }, void>({
      query: () => ({ url: '/configTemplate/getSingletonVersion', params: { type: 'RestrictedReports' } }),
      // `reports` is added as a second name for `kpiReports`, which stays in the record as well.
      // updateReportsConfiguration sends its argument as it is and does not turn `reports` back
      // into `kpiReports`.
      transformResponse: ({ record }: { record: ReportsConfiguration }) => ({
        ...record,
        reports: record.kpiReports,
      }),
      providesTags: ['ReportsStandardConfiguration'],
    }),
    updateReportsConfiguration: build.mutation<unknown, Fields>({
      query: (record) => ({
        url: '/configTemplate/updateConfigTemplate',
        method: 'POST',
        params: { saveOperation: 'SaveAndPublish' },
        body: { record },
      }),
      invalidatesTags: ['ReportsStandardConfiguration'],
    }),
  }),
});
joinStore(reportsStandardConfigurationApi);
