/*
 * Loads one worker by id and caches the bare `record` of the answer, so that callers never see the
 * envelope around it. Joining the store happens as the module loads.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

export const workerApi = createApi({
  reducerPath: 'workerApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    getWorker: build.query<Record<string, unknown>, string>({
      query: (workerId) => callPath`/ta/team/${workerId}`,
      transformResponse: (answer: { record: Record<string, unknown> }) => answer.record,
    }),
  }),
});
joinStore(workerApi);
