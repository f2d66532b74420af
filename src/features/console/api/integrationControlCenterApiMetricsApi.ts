/*
 * Reads what the server has logged of API calls, through three queries that share one base query
 * and one cache. Each answer comes wrapped in `records`; takeRecords unwraps it, turning a missing
 * list into an empty one, and the endpoint then shapes the result for its callers.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { type Fields, takeRecords } from './readAnswers';

interface MetricsChoice {
  pagination?: Fields;
  sorting?: Fields;
  filters?: Fields;
}

/** How other systems have called the API. */
export const integrationControlCenterApiMetricsApi = createApi({
  reducerPath: 'integrationControlCenterApiMetricsApi',
  baseQuery: appBaseQuery,
  tagTypes: ['IntegrationLogApiMetrics'],
  endpoints: (build) => ({
    integrationApiMetrics: build.query<{ metadata: unknown; metrics: Fields[] }, MetricsChoice>({
      query: ({ pagination, sorting, filters }) => ({
        url: '/api-metrics',
        params: { ...pagination, ...sorting, ...filters },
      }),
      transformResponse: (answer: { _metadata?: unknown; records?: Fields[] }) => ({
        metadata: answer._metadata,
        metrics: takeRecords(answer),
      }),
      providesTags: ['IntegrationLogApiMetrics'],
    }),
    integrationApiMetricDetails: build.query<Fields | null, { s3Key: string }>({
      query: ({ s3Key }) => ({ url: 'api-metrics/details', params: { s3Key } }),
      // Takes the first record only. An empty or absent list gives null and not undefined, so a
      // finished call that found nothing can be told from one that has no data yet.
      transformResponse: (answer: { records?: Fields[] }) => takeRecords(answer)[0] ?? null,
    }),
    integrationApiCategories: build.query<{ name: string; paths: unknown }[], void>({
      query: () => '/api-metrics/apiCategories',
      // Turns each key of each record into an entry of its own: [{ a: 1, b: 2 }, { c: 3 }] gives
      // three entries, named a, b and c. A name found in two records appears twice.
      transformResponse: (answer: { records?: Fields[] }) =>
        takeRecords(answer).flatMap((record) =>
          Object.entries(record).map(([name, paths]) => ({ name, paths })),
        ),
    }),
  }),
});
joinStore(integrationControlCenterApiMetricsApi);
