/*
 * Reads the languages on offer and the one of a given worker, and changes the latter. Both queries
 * unwrap the answer with the shared readers before it is cached, a list for the first and a single
 * record for the second. The api joins the store as the module loads.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { type Fields, takeRecord, takeRecords } from './readAnswers';

/** The language in which a worker reads the product. */
export const workerLanguageSettings = createApi({
  reducerPath: 'workerLanguageSettings',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    workerLanguageList: build.query<Fields[], void>({
      query: () => '/translation/queryLanguages',
      transformResponse: takeRecords,
    }),
    workerLanguage: build.query<Fields, { workerId: string }>({
      query: ({ workerId }) => ({ url: '/workers/queryLocale', params: { workerId } }),
      transformResponse: takeRecord,
    }),
    updateWorkerLanguage: build.mutation<unknown, { workerId: string; locale: string }>({
      // Both values travel as query parameters; the POST has no body.
      query: ({ workerId, locale }) => ({
        url: '/worker/updateLocale',
        method: 'POST',
        params: { workerId, locale },
      }),
    }),
  }),
});
joinStore(workerLanguageSettings);
