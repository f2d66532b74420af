/*
 * Loads, edits, copies, imports and runs reports, and keeps what is on screen current by tags.
 * Queries unwrap the server's envelope with takeRecord or takeRecords; mutations name the tags
 * they make stale, and RTK Query then fetches again the queries in use that provide them.
 * `Reports` stands for the list, `ReportJobs` for the jobs, and `Report` with an id for one
 * definition. The tags are the only link between the endpoints: none writes into the cache of
 * another.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { asFreshText, type Fields, takeRecord, takeRecords, takeRefusal } from './readAnswers';

interface ReportDefinition extends Fields {
  /**
   * Optional because a definition that is about to be created has no id yet;
   * updateReportDefinition demands it.
   */
  objectId?: string;
}

/** Reports that an enterprise defines itself, and the jobs that write them. */
export const reportsApi = createApi({
  reducerPath: 'reportsApi',
  baseQuery: appBaseQuery,
  tagTypes: ['Report', 'Reports', 'ReportJobs'],
  endpoints: (build) => ({
    reports: build.query<Fields[], void>({
      query: () => '/reports',
      transformResponse: takeRecords,
      providesTags: ['Reports'],
    }),
    reportEntities: build.query<Fields[], void>({
      query: () => '/kpi/getReportViews',
      transformResponse: takeRecords,
    }),
    reportFormulas: build.query<Fields[], void>({
      query: () => '/kpi/getReportFormulas',
      transformResponse: takeRecords,
    }),
    reportDefinitionMetadata: build.query<Fields[], { reportDefinitionId: string }>({
      query: ({ reportDefinitionId }) => ({
        url: '/kpi/getReportDefinitionMetadata',
        params: { reportDefinitionId },
      }),
      transformResponse: takeRecords,
    }),
    reportJobs: build.query<Fields[], { businessId: string }>({
      // Cached for each business, but tagged without the business, so a job that is run or deleted
      // reloads the job lists in use of every business.
      query: ({ businessId }) => ({ url: '/reportJobs', params: { businessId } }),
      transformResponse: takeRecords,
      providesTags: ['ReportJobs'],
    }),
    runReportJob: build.mutation<unknown, Fields>({
      // A refusal goes through takeRefusal, so the server's words stand at the top level of the
      // error, next to `refusedSession`. The tags are invalidated after a refusal too, since RTK
      // Query does so for errors that the base query returns.
      query: (body) => ({ url: '/reportJobs', method: 'POST', body }),
      transformErrorResponse: takeRefusal,
      invalidatesTags: ['Reports', 'ReportJobs'],
    }),
    deleteReportJob: build.mutation<unknown, string>({
      query: (id) => ({ url: callPath`/reportJobs/${id}`, method: 'DELETE' }),
      invalidatesTags: ['ReportJobs'],
    }),
    reportJobResult: build.query<string, { reportJobId: string }>({
      // Read as text, past the browser's own cache. RTK Query still keeps the text under the job
      // id, so a caller that wants it anew while that entry lives must force the call.
      query: ({ reportJobId }) => ({ url: '/report-result', params: { reportJobId }, ...asFreshText }),
    }),
    sendReportOperationFavorite: build.mutation<unknown, { reportId: string; operation: string }>({
      query: ({ reportId, operation }) => ({
        url: '/favorite-reports',
        method: 'POST',
        body: { reportId, operation },
      }),
      invalidatesTags: ['Reports'],
    }),
    reportDefinition: build.query<ReportDefinition, { reportId: string }>({
      query: ({ reportId }) => callPath`/reports/${reportId}`,
      transformResponse: takeRecord,
      // The id is the objectId of the answer, because updateReportDefinition invalidates by
      // objectId. A failed load has no report and gives only the bare tag, which an invalidation
      // with an id does not match.
      providesTags: (report) => (report ? [{ type: 'Report', id: report.objectId }, 'Report'] : ['Report']),
    }),
    createReportDefinition: build.mutation<ReportDefinition, ReportDefinition>({
      query: (body) => ({ url: '/reports', method: 'POST', body }),
      transformResponse: takeRecord,
      invalidatesTags: ['Reports'],
    }),
    updateReportDefinition: build.mutation<ReportDefinition, ReportDefinition & { objectId: string }>({
      // The id is used for the path and also stays in the body.
      query: (body) => ({ url: callPath`/reports/${body.objectId}`, method: 'PUT', body }),
      transformResponse: takeRecord,
      // Saving r1 reloads the list and the definition whose objectId is r1; an open definition r2
      // keeps its cached data.
      invalidatesTags: (_report, _error, { objectId }) => [{ type: 'Report', id: objectId }, 'Reports'],
    }),
    /** Gives the faults of a formula: each record of the answer is one. */
    validateReportFieldFormula: build.mutation<
      { isValid: false; message: unknown }[],
      { definition: ReportDefinition; fieldIndex: number }
    >({
      query: ({ definition, fieldIndex }) => ({
        url: '/report-validation/formula',
        method: 'POST',
        params: { fieldIndex },
        body: definition,
      }),
      // An empty result means that no fault was reported; there is never an entry with `isValid:
      // true`. The records ['Unknown field'] become [{ isValid: false, message: 'Unknown field'
      // }]. Nothing is invalidated, as checking a formula changes no cached report.
      transformResponse: (answer: { records?: unknown[] }) =>
        (answer.records ?? []).map((message) => ({ isValid: false, message })),
    }),
    duplicateReportDefinition: build.mutation<unknown, string>({
      query: (sourceReportId) => ({ url: '/report-copy', method: 'POST', params: { sourceReportId } }),
      invalidatesTags: ['Reports'],
    }),
    deleteReportDefinition: build.mutation<unknown, string>({
      query: (id) => ({ url: callPath`/reports/${id}`, method: 'DELETE' }),
      invalidatesTags: ['Reports'],
    }),
    exportReportDefinition: build.query<unknown, string>({
      query: (reportId) => ({ url: '/report-export', params: { reportId } }),
    }),
    importReportDefinition: build.mutation<ReportDefinition, { file: File; isTavrinInternal: boolean }>({
      query: ({ file, isTavrinInternal }) => {
        // A multipart body needs a boundary in its Content-Type, which the browser adds by itself
        // for FormData. That is why no header is set here.
        const body = new FormData();
        body.append('file', file, file.name);
        // A plain text field whose value repeats the name of the part above. The file's own name
        // goes in `filename`.
        body.append('name', 'file');
        body.append('filename', file.name);
        return { url: '/report-import', method: 'POST', params: { isTavrinInternal }, body };
      },
      transformResponse: takeRecord,
      invalidatesTags: ['Reports'],
    }),
  }),
});
joinStore(reportsApi);
