import { readRecords } from '../../../core/rest/readRecords';
import { addReportsPage, setReportsPage } from '../state/moderationSlice';
import { communicationApi, leaveToCaller } from './communicationApi';
import { type PageAnswer, type PageMeta, type RecordPage, readPageMeta, toRecordPage } from './pages';
import {
  type ModerationLogRecord,
  type ModerationReport,
  type ModerationReportType,
  moderationReportKey,
  type ReportFilters,
} from './reportRecords';

interface PageArgs {
  page: number;
  size: number;
}

interface ReportSearch extends PageArgs {
  searchText: string;
  /** The most important first, such as "reportStatus,desc". */
  sort: string[];
  filters: ReportFilters;
}

type ReportsAnswer = PageAnswer<ModerationReport>;

export const moderationApi = communicationApi.injectEndpoints({
  endpoints: (build) => ({
    loadReportsPage: build.query<RecordPage<ModerationReport>, PageArgs>({
      query: (params) => ({ url: 'v1/moderation/reports', params: { ...params } }),
      transformResponse: (answer: ReportsAnswer) => toRecordPage(answer, moderationReportKey),
      onQueryStarted(_, { dispatch, queryFulfilled }) {
        queryFulfilled.then(({ data }) => dispatch(addReportsPage(data)), leaveToCaller);
      },
    }),
    /** One page at a time: each replaces the one before. */
    loadPageSearch: build.query<RecordPage<ModerationReport>, ReportSearch>({
      query: ({ filters: { statuses, actionSources, types }, page, size, searchText, sort }) => ({
        url: 'v1/moderation/reports/search',
        params: { page, size, searchText, sort, statuses, actionSources, types },
      }),
      transformResponse: (answer: ReportsAnswer) => toRecordPage(answer, moderationReportKey),
      onQueryStarted(_, { dispatch, queryFulfilled }) {
        queryFulfilled.then(({ data }) => dispatch(setReportsPage(data)), leaveToCaller);
      },
    }),
    /** Hides reported content, or shows it again. */
    reviewReport: build.mutation<unknown, { id: string; type: ModerationReportType; hide: boolean }>({
      query: ({ id, type, hide }) => ({
        url: `v1/moderation/reports/${type}/${id}/hide`,
        method: hide ? 'PUT' : 'DELETE',
      }),
    }),
    loadHistory: build.query<{ meta: PageMeta; records: ModerationLogRecord[] }, PageArgs & { id: string }>({
      query: ({ id, ...params }) => ({ url: `v1/messaging/log/${id}`, params }),
      transformResponse: (answer: PageAnswer<ModerationLogRecord>) => ({
        meta: readPageMeta(answer),
        records: readRecords(answer.records),
      }),
    }),
  }),
});

export const {
  useLazyLoadReportsPageQuery,
  useLazyLoadPageSearchQuery,
  useReviewReportMutation,
  useLazyLoadHistoryQuery,
} = moderationApi;
