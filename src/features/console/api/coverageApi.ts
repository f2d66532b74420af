/*
 * Reads coverage and availability for a range of dates, and sends decisions on what workers have
 * asked for. `aggregatedAvailability` keeps one cache entry for a range and business, into which
 * answers about single workers are merged. The two mutations for change requests patch that entry
 * through `settle` once the server has agreed, instead of loading it again. They must therefore be
 * given the same range that the entry was loaded with.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { type MomentInput, moment } from '../../../core/dates/moment';
import { callPath } from '../../../core/rest/callPath';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

type Answer = Record<string, unknown>;

interface Range {
  startDate: MomentInput;
  endDate: MomentInput;
  businessId?: string;
}

interface WorkerAvailability {
  worker?: { memberId?: string };
  [requests: string]: unknown;
}

interface Availability extends Answer {
  records: WorkerAvailability[];
}

interface Review extends Answer {
  id: string;
  /** The last part of the path: "approve", for example. */
  action: string;
  /** What `aggregatedAvailability` was asked for with. The request is taken out of that answer. */
  keyForCacheInvalidation: Range;
}

/** Unlike the starts of weeks (`shiftByUtcOffset`), these dates go out as they are. */
const toText = (date: MomentInput) => moment(date).toISOString();

/**
 * Both the request and the cache key are built from this. As dates become ISO text, a moment and a
 * string for the same instant lead to the same entry.
 */
const describeRange = ({ startDate, endDate, businessId }: Range) => ({
  startDate: toText(startDate),
  endDate: toText(endDate),
  businessId,
});

/**
 * Only the id and the action pass through `callPath`, which escapes its values; the slashes in
 * `start` have to stay. Id "7" with "approve" turns `worker/timeOffs` into
 * `worker/timeOffs/7/approve`.
 */
const buildPath = (start: string, { id, action }: { id: string; action: string }) =>
  start + callPath`/${id}/${action}`;

/** Who can work when, and what they ask for. */
export const coverageApi = createApi({
  reducerPath: 'coverageApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    coverageForYear: build.query<Answer, Answer & { startDate: MomentInput }>({
      query: ({ startDate, jobTitleFilter, calendarTypes, businessId }) => ({
        url: 'worker/getCoverageCalendarForYear',
        params: { startDate: toText(startDate), jobTitleFilter, calendarTypes, businessId },
      }),
    }),
    guidanceCoverage: build.query<Answer, Range>({
      query: (range) => ({ url: 'worker/getGuidanceCoverage', params: describeRange(range) }),
    }),
    updatePtoStatus: build.mutation<Answer, { id: string; action: string; useAccruals?: boolean }>({
      query: ({ useAccruals, ...request }) => ({
        url: buildPath(useAccruals ? 'worker/accrualLedger' : 'worker/timeOffs', request),
        method: 'PUT',
      }),
    }),
    /** One entry for each week and location. An answer about one worker changes only that worker in it. */
    aggregatedAvailability: build.query<Availability, Range & { workerId?: string }>({
      query: ({ workerId, ...range }) => ({
        url: 'worker/aggregatedAvailabilities',
        params: { ...describeRange(range), workerId },
      }),
      // `workerId` is left out on purpose: an answer about one worker has to land in the entry of
      // the whole range. A missing `businessId` is dropped from the key.
      serializeQueryArgs: ({ queryArgs }) =>
        ['aggregatedAvailability', ...Object.values(describeRange(queryArgs))].filter(Boolean).join('-'),
      // Since the key ignores the worker, a call for another one would be served from the cache.
      // This makes it go to the server.
      forceRefetch: ({ currentArg, previousArg }) => currentArg?.workerId !== previousArg?.workerId,
      // Runs from the second answer of an entry on; the first is stored as it comes. Without a
      // worker, the new answer's fields replace the old ones.
      merge(cached, answer, { arg: { workerId } }) {
        if (!workerId) return void Object.assign(cached, answer);
        const [record] = answer.records;
        // An empty answer about a worker leaves the earlier record in place.
        if (!record) return;
        const index = cached.records.findIndex(({ worker }) => worker?.memberId === workerId);
        // A worker found at index 2 is replaced there. One that is not found gives -1, and the
        // record is added at the end, where there is nothing to remove.
        cached.records.splice(index < 0 ? cached.records.length : index, 1, record);
      },
    }),
    updateAvailabilityChangeStatus: build.mutation<Answer, Review>({
      query: (review) => ({ url: buildPath('worker/availabilityChangeRequest', review), method: 'PUT' }),
      async onQueryStarted(
        { keyForCacheInvalidation, id, action, ...changes },
        { dispatch, queryFulfilled },
      ) {
        // Waits for the outcome without throwing, so a refused request ends here and stays in the
        // list on screen.
        const [outcome] = await Promise.allSettled([queryFulfilled]);
        if (outcome.status === 'rejected') return;
        dispatch(settle(keyForCacheInvalidation, 'pendingAvailabilityChangeRequests', id, changes));
      },
    }),
    updateWorkerPreferenceChangeStatus: build.mutation<Answer, Review & { updateMessage?: string }>({
      query: ({ updateMessage, ...review }) => ({
        url: buildPath('/worker/schedulepreferences', review),
        method: 'PUT',
        body: { updateMessage },
      }),
      // `updateMessage` is taken out here because the rest, `changes`, is written into the cached
      // availability.
      async onQueryStarted(
        { keyForCacheInvalidation, id, action, updateMessage, ...changes },
        { dispatch, queryFulfilled },
      ) {
        const [outcome] = await Promise.allSettled([queryFulfilled]);
        if (outcome.status === 'rejected') return;
        dispatch(settle(keyForCacheInvalidation, 'pendingWorkerPreferenceChangeRequests', id, changes));
      },
    }),
  }),
});
joinStore(coverageApi);

/** Takes a request that has been answered out of the availability that is on screen. */
function settle(range: Range, list: string, requestId: string, changes: Answer) {
  // Does nothing when the range has no cache entry. The range needs no worker, as the key has
  // none.
  return coverageApi.util.updateQueryData('aggregatedAvailability', range, (availability) => {
    for (const record of availability.records) {
      const pending = record[list] as { requestId: string }[] | undefined;
      // The id is looked for in the list of each worker, since the caller does not say whose
      // request it was. Workers without such a list are passed over.
      if (pending) record[list] = pending.filter((request) => request.requestId !== requestId);
    }
    Object.assign(availability, changes);
  });
}
