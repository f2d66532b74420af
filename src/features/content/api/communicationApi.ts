import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { ClientErrorStatus } from '../../../core/store/errorStatus';
import { joinStore } from '../../../core/store/joinStore';

/** A deletion that gets a 404 counts as done: an earlier try, whose answer got lost, or somebody else was faster. */
const contentBaseQuery: typeof appBaseQuery = async (request, api, extraOptions) => {
  const result = await appBaseQuery(request, api, extraOptions);
  const isDeletion = typeof request === 'object' && request.method === 'DELETE';
  const isGone = isDeletion && result.error?.status === ClientErrorStatus.NotFound;
  return isGone ? { data: null, meta: result.meta } : result;
};

/**
 * The API layer of posts, comments, reports and the writing assistant. It starts empty; each of the files beside it
 * adds its endpoints when the first screen that needs them loads.
 */
export const communicationApi = createApi({
  reducerPath: 'communicationApi',
  baseQuery: contentBaseQuery,
  endpoints: () => ({}),
});
joinStore(communicationApi);

/** For what an endpoint does after its answer: a failure changes nothing, and the caller finds it in the result. */
export const leaveToCaller = () => undefined;
