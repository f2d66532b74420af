/*
 * Loads a business by its id, with one cache entry for each id, and joins the store as soon as the
 * module is imported.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import type { Business } from '../../../core/session/sessionRecords';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

export const businessApi = createApi({
  reducerPath: 'businessApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    getBusiness: build.query<Business, string>({
      query: (businessId) => callPath`/business/getBusiness/${businessId}`,
    }),
  }),
});
joinStore(businessApi);
