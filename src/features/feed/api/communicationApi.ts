import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';

/**
 * The API layer of posts, comments, reports and the writing assistant. The store starts with this empty one; each
 * of the files beside it adds its endpoints when the first screen that needs them loads.
 */
export const communicationApi = createApi({
  reducerPath: 'communicationApi',
  baseQuery: appBaseQuery,
  endpoints: () => ({}),
});

/** For what an endpoint does after its answer: a failure changes nothing, and the caller finds it in the result. */
export const leaveToCaller = () => undefined;

declare module '../../../core/store/rootState' {
  interface RootState {
    communicationApi: ReturnType<typeof communicationApi.reducer>;
  }
}
