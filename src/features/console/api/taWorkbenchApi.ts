/*
 * Describes the workbench's calls to the server as endpoints of one RTK Query api and adds that
 * api to the store. An argument goes through `query`, which builds the request for `appBaseQuery`;
 * where there is a `transformResponse`, it shapes the answer before it is cached. Two helpers at
 * the end turn moments into the date fields that the server expects. Saved searches share one
 * cache tag, which ties their list to the mutations that change it.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { type AppCallError, appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { WorkbenchSearchParams } from '../state/taWorkbenchSlice';
import type { PayPeriodTimeline, TimelineAnswer } from './buildPayPeriodTimeline';
import { followWorkbenchSearch } from './followWorkbenchSearch';
import { takeRecord, takeRecords } from './readAnswers';
import type { PayPeriodRange } from './timesheetWorkspaceApi';
import { toWorkbenchResult } from './toWorkbenchResult';
import { transformWorkbenchTimesheets } from './transformWorkbenchTimesheets';
import type { WorkbenchResult, WorkbenchSearchAnswer } from './workbenchRecords';

/** A search that somebody has given a name. The console's pages know the rest of it. */
interface SavedSearch {
  /**
   * Optional for `saveSearch`, which posts the body as it is; `updateSearch` demands it because
   * the id becomes part of the path.
   */
  objectId?: string;
  [field: string]: unknown;
}

interface PayPeriod extends PayPeriodRange {
  payPeriodType: string;
}

/**
 * `keepUnusedDataFor` counts in seconds, from the moment the last subscriber has gone.
 */
const ONE_HOUR_S = 3600;
const SAVED_SEARCHES = '/ta/workbench/workbenchsearch';

/** The data of the console's timesheet workbench. None of our screens shows it. */
export const taWorkbenchApi = createApi({
  reducerPath: 'taWorkbenchApi',
  baseQuery: appBaseQuery,
  tagTypes: ['SavedSearch'],
  endpoints: (build) => ({
    /** Puts its outcome into the state `taWorkbench`, too. */
    search: build.mutation<WorkbenchResult, WorkbenchSearchParams>({
      query: (params) => ({
        url: '/ta/workbench/searchTimesheet',
        method: 'POST',
        body: { record: buildSearch(params) },
      }),
      // The answer tells the totals but not the page that was asked for, so page and size come
      // from the argument of the call.
      transformResponse: (answer: WorkbenchSearchAnswer, _, params) =>
        transformWorkbenchTimesheets(answer, params),
      // With the failure itself: the store still has to see that a session has ended.
      transformErrorResponse: (error: AppCallError) => ({ ...error, ...toWorkbenchResult(error) }),
      onQueryStarted: followWorkbenchSearch,
    }),
    getSavedSearches: build.query<unknown, void>({
      query: () => SAVED_SEARCHES,
      transformResponse: takeRecord,
      providesTags: ['SavedSearch'],
      keepUnusedDataFor: ONE_HOUR_S,
    }),
    saveSearch: build.mutation<unknown, SavedSearch>({
      // Invalidating the tag makes a list in use load again, and drops a cached one that nobody
      // uses.
      query: (body) => ({ url: `${SAVED_SEARCHES}/`, method: 'POST', body }),
      transformResponse: takeRecord,
      invalidatesTags: ['SavedSearch'],
    }),
    updateSearch: build.mutation<unknown, SavedSearch & { objectId: string }>({
      query: (body) => ({
        url: SAVED_SEARCHES + callPath`/${body.objectId}`,
        method: 'PUT',
        body,
      }),
      transformResponse: takeRecord,
      invalidatesTags: ['SavedSearch'],
    }),
    deleteSavedSearch: build.mutation<unknown, string>({
      query: (id) => ({ url: SAVED_SEARCHES + callPath`/${id}`, method: 'DELETE' }),
      invalidatesTags: ['SavedSearch'],
    }),
    /** The fields that a search can name. */
    getAutoSuggestion: build.query<unknown, void>({
      query: () => '/ta/workbench/getFields',
      transformResponse: takeRecord,
    }),
    getLocations: build.query<unknown[], { searchValue: string; [field: string]: string | number }>({
      // The text becomes a condition on one field and the rest is passed on: `{ searchValue:
      // 'Main', size: 20 }` gives `search=DisplayName:Main` and `size=20`.
      query: ({ searchValue, ...more }) => ({
        url: '/ta/timesheets/locations/search',
        params: { search: `DisplayName:${searchValue}`, ...more },
      }),
      transformResponse: takeRecords,
    }),
    bulkEdit: build.mutation<unknown, Record<string, unknown>>({
      query: (body) => ({ url: '/ta/bulkedit', method: 'POST', body }),
      transformResponse: takeRecord,
    }),
    getOtherPay: build.query<unknown[], void>({
      query: () => 'compliance/otherpay/options?level=Enterprise',
      transformResponse: takeRecords,
      keepUnusedDataFor: ONE_HOUR_S,
    }),
    getPreferences: build.query<unknown[], void>({
      query: () => '/ta/preference',
      // Without a record or without preferences in it, callers get an empty list.
      transformResponse: (answer: { record?: { preferences?: unknown[] } }) =>
        answer.record?.preferences ?? [],
    }),
    savePreferences: build.mutation<unknown, unknown[]>({
      query: (preferences) => ({ url: '/ta/preference', method: 'POST', body: { preferences } }),
    }),
    getCustomerTaConfig: build.query<unknown, void>({ query: () => '/ta/customer/config/' }),

    getPayPeriodTimelineInfo: build.query<PayPeriodTimeline, PayPeriod>({
      // A date travels as its year and the day in it, counted from 1: 2027-03-07 becomes 2027 and
      // 66. The names differ from those of `describePayPeriod`, so that helper does not fit here.
      query: ({ payPeriodType, startDate, endDate }) => ({
        url: '/ta/timeline',
        params: {
          startYear: startDate.year(),
          endYear: endDate.year(),
          startDayOfTheYear: startDate.dayOfYear(),
          endDayOfTheYear: endDate.dayOfYear(),
          payPeriodType,
        },
      }),
      // The builder is loaded when an answer comes, not with this module: the import at the top is
      // of types alone. RTK Query awaits the promise, so the cache holds the finished timeline.
      transformResponse: async (answer: { record?: TimelineAnswer }) => {
        const { buildPayPeriodTimeline } = await import('./buildPayPeriodTimeline');
        return buildPayPeriodTimeline(answer.record ?? {});
      },
      keepUnusedDataFor: ONE_HOUR_S,
    }),
    exportPayPeriods: build.query<string, PayPeriod & { businessIds: string[] }>({
      // What is left in `range` are the two dates. `readText` yields the body as the string that
      // this endpoint promises.
      query: ({ payPeriodType, businessIds, ...range }) => ({
        url: '/ta/timesheets/export',
        params: { payPeriodType, businessIds, ...describePayPeriod(range) },
        cache: 'no-cache',
        readAnswer: readText,
      }),
    }),
    generatePayFile: build.mutation<unknown, PayPeriodRange>({
      query: (range) => ({
        url: '/ta/payroll/generatePayFile',
        method: 'POST',
        body: describePayPeriod(range),
      }),
    }),
    payrollExport: build.query<string, { reportId: string }>({
      query: ({ reportId }) => ({
        url: callPath`/ta/payroll/export/${reportId}`,
        params: { reportId },
        cache: 'no-cache',
        readAnswer: readText,
      }),
    }),
    getTaPayrollHistory: build.query<unknown[], PayPeriodRange>({
      query: (range) => ({ url: '/ta/payroll/history', params: describePayPeriod(range) }),
      transformResponse: takeRecords,
    }),
    revertPayrollEvent: build.mutation<unknown, { payFileExportEventId: string }>({
      query: ({ payFileExportEventId }) => ({
        url: callPath`/ta/payroll/revertEvent/${payFileExportEventId}`,
        method: 'POST',
      }),
    }),
  }),
});
joinStore(taWorkbenchApi);

/**
 * Used further up although it is a `const`: the endpoints touch it only when a request is built,
 * after this line has run.
 */
const readText = (response: Response) => response.text();

/**
 * Both years are needed because a period can cross New Year: 2026-12-27 to 2027-01-09 gives 2026
 * and 361, then 2027 and 9.
 */
function describePayPeriod({ startDate, endDate }: PayPeriodRange) {
  return {
    payPeriodStartYear: startDate.year(),
    payPeriodEndYear: endDate.year(),
    payPeriodStartDayOfTheYear: startDate.dayOfYear(),
    payPeriodEndDayOfTheYear: endDate.dayOfYear(),
  };
}

/**
 * `requestId` is taken out and not sent, and the dates go under new names as text such as
 * `2027-03-07`. Fields after the spread win over those of the search. `||` turns an empty text
 * into null just like a missing one.
 */
function buildSearch({ startDate, endDate, requestId, ...search }: WorkbenchSearchParams) {
  return {
    ...search,
    payPeriodStart: startDate?.format('YYYY-MM-DD'),
    payPeriodEnd: endDate?.format('YYYY-MM-DD'),
    queryProcessorName: 'ElasticSearch',
    canonicalForm: search.canonicalForm || null,
    naturalLanguage: search.naturalLanguage || null,
    filters: search.filters ?? {},
  };
}
