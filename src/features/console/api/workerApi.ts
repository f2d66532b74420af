import { createApi } from '@reduxjs/toolkit/query/react';
import { joinStore } from '../../../core/store/apiLayers';
import { appBaseQuery } from '../../../core/store/appBaseQuery';

export const workerApi = createApi({
  reducerPath: 'workerApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    getWorker: build.query<Record<string, unknown>, string>({
      query: (workerId) => `/ta/team/${encodeURIComponent(workerId)}`,
      transformResponse: (answer: { record: Record<string, unknown> }) => answer.record,
    }),
  }),
});
joinStore(workerApi);
