/*
 * Searches workers on the server by a piece of text and hands the screens the records found along
 * with the answer's metadata. The arguments are renamed to the server's parameters on the way out,
 * and the answer is reshaped before it is cached.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';

interface WorkerSearch {
  /** Part of a name, a location or a title. */
  searchText: string;
  page: number;
  pageSize: number;
  locationId?: string;
  terminated?: boolean;
}

export interface EngagementSearchResult {
  terminatedWorkers: Record<string, unknown>[];
  searchMeta: unknown;
}

interface SearchAnswer {
  records?: Record<string, unknown>[];
  _metadata: unknown;
}

export const engagementApi = createApi({
  reducerPath: 'engagementApi',
  baseQuery: appBaseQuery,
  tagTypes: ['engagement'],
  endpoints: (build) => ({
    searchByWorker: build.query<EngagementSearchResult, WorkerSearch>({
      // The whole argument object is the cache key, so another page or text is an entry of its
      // own.
      query: ({ searchText, page, pageSize, locationId, terminated }) => ({
        url: '/engagement/queryByWorkerNameLocationTitle',
        params: { searchString: searchText, page, size: pageSize, locationId, terminated },
      }),
      // Whatever records come back land in `terminatedWorkers`; only the `terminated` argument
      // narrows the search. Missing records become an empty list.
      transformResponse: (answer: SearchAnswer) => ({
        terminatedWorkers: answer.records ?? [],
        searchMeta: answer._metadata,
      }),
    }),
  }),
});
joinStore(engagementApi);

export const { useSearchByWorkerQuery } = engagementApi;
