/*
 * Checks the parameters that a week's staffing is asked for with, and how the cached availability
 * of a week is changed by later answers. Both tests dispatch endpoints on a real store against a
 * test API whose routes they override. The first then looks at the request that arrived, the
 * second at the cache.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { ScheduleType } from '../state/ScheduleType';
import { coverageApi } from './coverageApi';
import { scheduleWeekApi } from './scheduleWeekApi';

/**
 * The first test expects this very text in the query, so toWeekStart must leave the value as it
 * is.
 */
const startOfWeek = '2026-03-01T05:00:00.000Z';

// `adds` holds only what a row sends beyond the common parameters; the other fields except the
// API's own defaults form the argument of the query.
test.each([
  { scheduleType: ScheduleType.Manager, adds: {} },
  {
    scheduleType: ScheduleType.Tavrin,
    businessId: 'pier',
    adds: { systemSchedule: 'true', businessId: 'pier' },
  },
])('a week of the schedule $scheduleType is asked for with $adds', async ({ adds, ...request }) => {
  const api = startStandInApi();
  api.override(rest.get('schedule/getStaffingForWeek', () => HttpResponse.json({})));
  const { staffingForWeek } = scheduleWeekApi.endpoints;
  await createStore({}).dispatch(staffingForWeek.initiate({ startOfWeek, ...request }));
  // The values are strings because they are read back from the address. The whole query is
  // compared, so an additional parameter fails the test too; this is how the first row shows that
  // the manager's schedule adds nothing.
  expect(api.requests[0]?.query).toEqual({
    phase: 'assignment',
    refreshForecast: 'false',
    tavrinScheduleOnly: 'false',
    startOfWeek,
    refresh: 'false',
    statusCheck: 'false',
    updatedSince: '0',
    ...adds,
  });
});

const describeWorker = (memberId: string, requestIds: string[]) => ({
  worker: { memberId },
  pendingAvailabilityChangeRequests: requestIds.map((requestId) => ({ requestId })),
});

test('the availability of a week follows each worker, and the requests that have been answered', async () => {
  const api = startStandInApi();
  // The first entry answers the call that names no worker. Later, ann comes back with another
  // request, and cem is someone the first answer did not hold.
  const workers: Record<string, object[]> = {
    '': [describeWorker('ann', ['old']), describeWorker('bob', ['first', 'second'])],
    ann: [describeWorker('ann', ['new'])],
    cem: [describeWorker('cem', [])],
  };
  // The server accepts the review of `first` and answers any other with 500, so one review
  // succeeds and one fails.
  api.override(
    rest.get('worker/aggregatedAvailabilities', ({ request }) => {
      const id = new URL(request.url).searchParams.get('workerId') ?? '';
      return HttpResponse.json({ records: workers[id] });
    }),
    rest.put('worker/availabilityChangeRequest/:id/:action', ({ params }) =>
      HttpResponse.json({}, { status: params.id === 'first' ? 200 : 500 }),
    ),
  );
  const store = createStore({});
  const range = { startDate: startOfWeek, endDate: '2026-03-08T05:00:00.000Z', businessId: 'pier' };
  const { aggregatedAvailability, updateAvailabilityChangeStatus } = coverageApi.endpoints;
  // The whole week must be loaded first, since the answers for single workers are then merged into
  // its entry.
  for (const workerId of [undefined, 'ann', 'cem']) {
    await store.dispatch(aggregatedAvailability.initiate({ ...range, workerId }));
  }
  for (const id of ['first', 'second']) {
    // `keyForCacheInvalidation` is the same range that the queries were asked with, and `reviewed`
    // lets the test see which review reached the cache.
    const review = { id, action: 'approve', keyForCacheInvalidation: range, reviewed: id };
    await store.dispatch(updateAvailabilityChangeStatus.initiate(review));
  }
  // Selected without a worker, so this is the entry of the whole week. Ann is replaced in her
  // place, cem is added at the end, and bob loses only `first`. The refused review of `second`
  // leaves both his request and `reviewed` untouched.
  expect(aggregatedAvailability.select(range)(store.getState() as never).data).toEqual({
    records: [describeWorker('ann', ['new']), describeWorker('bob', ['second']), describeWorker('cem', [])],
    reviewed: 'first',
  });
});
