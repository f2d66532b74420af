import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { QellWorkerInfo } from './instantPayCalls';

/** Instant pay for the pages that lead to its partner. */
export const tavrinPayApi = createApi({
  reducerPath: 'tavrinPayApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    /** Without a worker id it is about whoever has signed in. */
    getTavrinPayState: build.query<QellWorkerInfo, string | undefined>({
      query: (workerId) =>
        `/tavrinpay/getQellWorkerInfo${workerId ? `/?workerId=${encodeURIComponent(workerId)}` : ''}`,
    }),
    /** The token with which the partner knows the worker. */
    generatePartnerAppToken: build.mutation<{ authToken: string }, string>({
      query: (appId) => ({
        url: callPath`/sso/idp/auth/generateToken/${appId}`,
        method: 'POST',
        body: {},
      }),
      transformResponse: (answer: { record: { authToken: string } }) => answer.record,
    }),
  }),
});
joinStore(tavrinPayApi);

export const {
  useGetTavrinPayStateQuery,
  useLazyGetTavrinPayStateQuery,
  useGeneratePartnerAppTokenMutation,
} = tavrinPayApi;
