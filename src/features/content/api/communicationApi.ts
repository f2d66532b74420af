import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

/**
 * The API layer of posts, comments, reports and the writing assistant. It starts empty; each of the files beside it
 * adds its endpoints when the first screen that needs them loads.
 */
export const communicationApi = createApi({
  reducerPath: 'communicationApi',
  baseQuery: appBaseQuery,
  endpoints: () => ({}),
});
joinStore(communicationApi);

/** For what an endpoint does after its answer: a failure changes nothing, and the caller finds it in the result. */
export const leaveToCaller = () => undefined;
