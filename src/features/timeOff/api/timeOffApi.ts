/*
 * Reads a worker's balances, rules and requests, and sends, approves, cancels or declines
 * requests. Answers are put into shape before they are cached, so screens get joined balances and
 * lists rather than raw records. The queries share the tag 'TimeOff': a change that invalidates it
 * has those in use fetched again and drops the others from the cache. A new request is also put
 * into the cached list at once, ahead of that.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { isRefusal } from '../../../core/rest/createApiClient';
import { readNumber, readNumbers, readRecords } from '../../../core/rest/readRecords';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { joinBalances } from './joinBalances';
import { type RequestsAnswer, readRequest, readRequests } from './readRequests';
import { describeLedgers, describeRequests } from './timeOffPaths';
import type { AccruedLedger, TimeOffConfig, TimeOffRequest, TimeOffRequestPayload } from './timeOffRecords';

/**
 * The worker travels beside the payload because the two calls that take a draft place the id
 * differently: the check as `worker.memberId`, the request in the path and as `workerId`.
 */
interface TimeOffDraft {
  timeOffRequestPayload: TimeOffRequestPayload;
  workerId: string;
}

/** What the server needs to tell how much of a balance can be cashed out. */
interface CashOutQuestion {
  timeOffReasonId: string;
  workerId: string;
  startDateTime?: number;
  endDateTime?: number;
  startDateAllDay: boolean;
  endDateAllDay: boolean;
  /** Whether it is a cash-out without time off. */
  calculateWithTime: boolean;
  timeOffReasonUnit?: string;
  defaultAllDayTimeOffHours?: number;
  availableBalanceByUnit: number;
}

export const timeOffApi = createApi({
  reducerPath: 'timeOffApi',
  baseQuery: appBaseQuery,
  tagTypes: ['TimeOff'],
  endpoints: (build) => ({
    getAccruedLedgers: build.query<AccruedLedger[], { workerId: string; cascadingEnabled: boolean }>({
      // Both arguments are part of the cache key, so balances with and without cascading are kept
      // apart.
      query: ({ workerId, cascadingEnabled }) => describeLedgers(workerId, cascadingEnabled),
      transformResponse: joinBalances,
      providesTags: ['TimeOff'],
    }),
    getTimeOffConfig: build.query<TimeOffConfig, { timeOffReasonId: string; workerId: string }>({
      query: (params) => ({ url: '/worker/queryTimeOffConfig', params }),
      transformResponse: (answer: { record?: TimeOffConfig }) =>
        readNumbers(answer.record ?? {}, 'howLongInPastAllowToRequestTimeOff'),
      providesTags: ['TimeOff'],
    }),
    /** The worker's requests of the last weeks and all to come. */
    getTimeOffRequests: build.query<TimeOffRequest[], string>({
      query: describeRequests,
      transformResponse: readRequests,
      providesTags: ['TimeOff'],
    }),
    /** Succeeds when the worker may send this request. A refusal says why in its `errorMessage`. */
    postAccruedLedgerCheck: build.query<unknown, TimeOffDraft>({
      // A query although it is a POST: it changes no cached data, runs by itself when the draft
      // changes, and keeps its result for each draft.
      query: ({ timeOffRequestPayload, workerId }) => ({
        url: '/worker/accruedLedger/check',
        method: 'POST',
        body: { record: { ...timeOffRequestPayload, worker: { memberId: workerId } } },
      }),
      providesTags: ['TimeOff'],
    }),
    /** In hours. */
    postEligibleCashOutAmount: build.query<number, CashOutQuestion>({
      // The whole question is both body and cache key, so another date or balance asks the server
      // anew.
      query: (record) => ({ url: '/worker/eligibleCashOutAmount', method: 'POST', body: { record } }),
      // An answer without an amount counts as 0 hours, so callers always get a number once the
      // query has succeeded.
      transformResponse: (answer: { record?: { eligibleCashOutAmount?: number } }) =>
        readNumber(answer.record?.eligibleCashOutAmount) ?? 0,
      providesTags: ['TimeOff'],
    }),
    postTimeOffRequest: build.mutation<TimeOffRequest, TimeOffDraft>({
      query: ({ timeOffRequestPayload, workerId }) => ({
        url: callPath`/worker/${workerId}/timeOffRequest`,
        method: 'POST',
        body: { records: [{ ...timeOffRequestPayload, workerId }] },
      }),
      // One request is sent, so only the first record counts. An answer without any gives a
      // request without `objectId`, which `onQueryStarted` leaves out of the list.
      transformResponse: (answer: RequestsAnswer) => readRequest(readRecords(answer.records)[0] ?? {}),
      async onQueryStarted({ workerId }, { dispatch, queryFulfilled }) {
        // `queryFulfilled` rejects when the call fails. The caller learns of that from the
        // mutation itself, so here it only means that there is nothing to add.
        const sent = await queryFulfilled.catch(() => undefined);
        // The list loads anew, but somebody who opens it before that would miss the request, and ask again.
        if (sent?.data.objectId) {
          // Finds the list by the same `workerId` that `getTimeOffRequests` was called with. If
          // that list isn't cached, nothing happens, and opening it later reads it from the
          // server.
          dispatch(
            timeOffApi.util.updateQueryData('getTimeOffRequests', workerId, (requests) => {
              // `requests` is an Immer draft, so changing it in place is right. The new request
              // comes first.
              requests.unshift(sent.data);
            }),
          );
        }
      },
      // A refusal changes nothing. After any other failure, the request may have arrived all the same.
      invalidatesTags: (_, error) => (error && isRefusal(error) ? [] : ['TimeOff']),
    }),
    putApproveTimeOff: build.mutation<TimeOffRequest[], string>(changeStatus('approve')),
    putCancelTimeOff: build.mutation<TimeOffRequest[], string>(changeStatus('cancel')),
    putDeclineTimeOff: build.mutation<TimeOffRequest[], string>(changeStatus('decline')),
  }),
});
joinStore(timeOffApi);

/** The argument is the request's `objectId`. */
function changeStatus(action: 'approve' | 'cancel' | 'decline') {
  // Builds the three endpoints that differ only in the last part of the path. Unlike a new
  // request, a change of status has the lists read again even after a refusal. `as const` keeps
  // the tag from widening to `string`, which `tagTypes` wouldn't accept.
  return {
    query: (id: string) => ({
      url: callPath`/worker/accrualLedger/${id}/${action}`,
      method: 'PUT',
    }),
    transformResponse: (answer: RequestsAnswer) => readRecords(answer.records).map(readRequest),
    invalidatesTags: ['TimeOff' as const],
  };
}

export const {
  useGetAccruedLedgersQuery,
  useGetTimeOffConfigQuery,
  useGetTimeOffRequestsQuery,
  usePostAccruedLedgerCheckQuery,
  usePostTimeOffRequestMutation,
  usePutCancelTimeOffMutation,
} = timeOffApi;
