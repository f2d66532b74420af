/*
 * Fetches a JWT and caches the bare `result` of the answer. The query takes no argument, so there
 * is one cache entry, and callers share its token until it expires from the cache or a new call is
 * forced.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

/** Lets the person into the integration platform. */
export const integrationControlCenterWorkatoApi = createApi({
  reducerPath: 'integrationControlCenterWorkatoApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    integrationJwtToken: build.query<unknown, void>({
      query: () => '/ipass/getJwtToken',
      transformResponse: ({ result }: { result: unknown }) => result,
    }),
  }),
});
joinStore(integrationControlCenterWorkatoApi);
