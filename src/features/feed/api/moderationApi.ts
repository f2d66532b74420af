/*
 * Loads reports page by page or by search, sends a moderator's decision on reported content and
 * reads the log of a message. Plain report pages go into the moderation slice when they arrive,
 * whereas search results and the log are only handed to the caller. A decision shows after the
 * server has agreed: it then updates the report and the comment, where the store holds them.
 */
import { callPath } from '../../../core/rest/callPath';
import { readRecord, readRecords } from '../../../core/rest/readRecords';
import {
  type PageAnswer,
  type PageMeta,
  type RecordPage,
  readPageMeta,
  toRecordPage,
} from '../../../core/rest/recordPages';
import { communicationApi, leaveToCaller } from '../../content/api/communicationApi';
import type { Sender } from '../../content/api/contentRecords';
import { patchComment, selectComments } from '../state/commentsSlice';
import { addReportsPage, selectModeration, updateModeration } from '../state/moderationSlice';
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
      transformResponse: readReportsPage,
      onQueryStarted(_, { dispatch, queryFulfilled }) {
        queryFulfilled.then(({ data }) => dispatch(addReportsPage(data)), leaveToCaller);
      },
    }),
    loadPageSearch: build.query<RecordPage<ModerationReport>, ReportSearch>({
      query: ({ filters: { statuses, actionSources, types }, page, size, searchText, sort }) => ({
        url: 'v1/moderation/reports/search',
        params: { page, size, searchText: searchText.trim(), sort, statuses, actionSources, types },
      }),
      transformResponse: readReportsPage,
    }),
    /** Hides reported content, or shows it again. That closes the report as soon as the server has agreed. */
    reviewReport: build.mutation<unknown, { id: string; type: ModerationReportType; hide: boolean }>({
      // `hide` picks only the method: PUT hides, and DELETE on the same address shows the content
      // again.
      query: ({ id, type, hide }) => ({
        url: callPath`v1/moderation/reports/${type}/${id}/hide`,
        method: hide ? 'PUT' : 'DELETE',
      }),
      // `hide` goes into the store as `withdrawn`: true after hiding, false after showing again.
      onQueryStarted({ id, type, hide: withdrawn }, { dispatch, getState, queryFulfilled }) {
        queryFulfilled.then(() => {
          const state = getState();
          // Reports are looked up by a key made of message id and type, comments by the message id
          // alone.
          const key = moderationReportKey({ messageId: id, type });
          // A decision may concern something that the store hasn't loaded. What has no entry is
          // left alone, so no half-filled record comes about.
          if (selectModeration(state).entities[key])
            dispatch(
              updateModeration({ id: key, attributes: { status: 'Closed', withdrawn, isDecided: true } }),
            );
          if (selectComments(state).entities[id]) dispatch(patchComment({ id, attributes: { withdrawn } }));
        }, leaveToCaller);
      },
    }),
    loadHistory: build.query<{ meta: PageMeta; records: ModerationLogRecord[] }, PageArgs & { id: string }>({
      // `id` belongs in the path; what remains, `page` and `size`, becomes the query.
      query: ({ id, ...params }) => ({ url: callPath`v1/messaging/log/${id}`, params }),
      transformResponse: (answer: PageAnswer<ModerationLogRecord>, _, { page }) => ({
        meta: readPageMeta(answer, page),
        records: readRecords(answer.records),
      }),
    }),
  }),
});

export const { useReviewReportMutation, useLoadHistoryQuery } = moderationApi;

/**
 * The page number comes from the request's own arguments, which RTK Query passes third.
 */
function readReportsPage(answer: ReportsAnswer, _: unknown, { page }: PageArgs) {
  return toRecordPage(answer, page, moderationReportKey, readReports);
}

function readReports(records: ReportsAnswer['records']) {
  // The empty `item` matters to the loop below, which gives each report's item an author to fall
  // back on.
  const reports = readRecords(records, {
    reporters: [],
    reportCount: 0,
    item: {} as ModerationReport['item'],
  });
  // The author may be missing: they may have left since.
  for (const report of reports) report.item = readRecord(report.item, { author: {} as Sender });
  return reports;
}
