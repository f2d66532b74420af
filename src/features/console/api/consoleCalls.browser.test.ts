import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { integrationControlCenterApi } from './integrationControlCenterApi';
import { integrationControlCenterApiMetricsApi } from './integrationControlCenterApiMetricsApi';
import { integrationControlCenterConfigurationApi } from './integrationControlCenterConfigurationApi';
import { reportsApi } from './reportsApi';
import { reportsMetadataApi } from './reportsMetadataApi';

/**
 * Each record has a single key, which the categories case expects back as `name`, with its value
 * as `paths`.
 */
const records = [{ A: ['p1'] }, { B: ['p2', 'p3'] }];

// In the first case both arguments hold `by`: the filter's "path" must replace the sorting's
// "date" in the query.
test.each([
  {
    name: 'filters go over the sorting',
    call: integrationControlCenterApiMetricsApi.endpoints.integrationApiMetrics.initiate({
      sorting: { by: 'date' },
      filters: { by: 'path' },
    }),
    sent: { path: 'api-metrics', query: { by: 'path' } },
    data: { metadata: undefined, metrics: records },
  },
  {
    name: 'categories come one by one',
    call: integrationControlCenterApiMetricsApi.endpoints.integrationApiCategories.initiate(),
    sent: { path: 'api-metrics/apiCategories' },
    data: [
      { name: 'A', paths: ['p1'] },
      { name: 'B', paths: ['p2', 'p3'] },
    ],
  },
  {
    name: 'a report without filters has none',
    call: reportsMetadataApi.endpoints.reportMetadataQueryFilters.initiate({ reportId: 'r' }),
    sent: { path: 'report-params/getReportParamMeta', query: { reportId: 'r' } },
    data: [],
  },
  {
    name: 'a client is created as a form would',
    call: integrationControlCenterConfigurationApi.endpoints.createConfigurationOauthClient.initiate({
      name: 'payroll',
      scope: 'hours',
    }),
    sent: {
      query: { name: 'payroll', scope: 'hours' },
      headers: expect.objectContaining({ 'content-type': 'application/x-www-form-urlencoded' }),
    },
    data: { records },
  },
  {
    name: 'a file name stays one part of the path',
    call: integrationControlCenterApi.endpoints.downloadValidationLogs.initiate({ fileName: '../a b' }),
    sent: { path: 'integration/getValidations/..%2Fa%20b' },
    data: JSON.stringify({ records }),
  },
])('$name', async ({ call, sent, data }) => {
  const api = startStandInApi();
  // The table mixes queries with a mutation, so the same answer is given to either method.
  for (const method of ['get', 'post'] as const) {
    api.override(rest[method]('*', () => HttpResponse.json({ records })));
  }
  // biome-ignore lint/suspicious/noExplicitAny: each endpoint has an action of its own type.
  const result = await createStore({}).dispatch(call as any);
  expect(result).toMatchObject({ data });
  // The list has one entry, so a second request would fail the case, even with the right data.
  expect(api.requests).toEqual([expect.objectContaining(sent)]);
});

test('a downloaded file keeps its name, if it has one', async () => {
  const api = startStandInApi();
  // Each request shifts one entry off this list. The first download gets the header, the second
  // finds the list empty and gets none, so the order of the two calls below matters.
  const headers: HeadersInit[] = [{ 'content-disposition': 'attachment; filename= fields.csv ' }];
  api.override(
    rest.get('integrationConfigAndJob/*', () => new HttpResponse('a,b', { headers: headers.shift() })),
  );
  const { downloadFileIntegrationDataDictionary } = integrationControlCenterApi.endpoints;
  // A new store for each download keeps cached answers of the first out of the second.
  const download = (fileType: string) =>
    createStore({}).dispatch(downloadFileIntegrationDataDictionary.initiate({ fileType }));
  expect((await download('hours')).data?.fileName).toBe('fields.csv');
  expect((await download('people')).data).toMatchObject({ fileName: undefined });
});

test('a search grows page by page, and starts again with another text', async () => {
  const api = startStandInApi();
  // The id repeats the text and the page of the request, so "ada1" can only come from page 1 of
  // "ada".
  api.override(
    rest.get('report-params/queryWorkers', ({ request }) => {
      const { searchParams } = new URL(request.url);
      return HttpResponse.json({
        records: [{ id: `${searchParams.get('searchString')}${searchParams.get('page')}` }],
      });
    }),
  );
  // All searches share this store, because the pages add up in its cache.
  const store = createStore({});
  const { reportMetadataWorkersSearchPaginated } = reportsMetadataApi.endpoints;
  const search = async (text: string, page: number) => {
    const args = { search: text, page, size: 1 };
    const { data } = await store.dispatch(reportMetadataWorkersSearchPaginated.initiate(args));
    return data?.workers.map(({ id }) => id);
  };
  expect(await search('ada', 0)).toEqual(['ada0']);
  expect(await search('ada', 1)).toEqual(['ada0', 'ada1']);
  expect(await search('bo', 0)).toEqual(['bo0']);
  // Page 0 starts the list over, even for a text whose two pages were loaded before.
  expect(await search('ada', 0)).toEqual(['ada0']);
});

test('the list of jobs loads again once one is deleted', async () => {
  const api = startStandInApi();
  api.override(
    rest.get('reportJobs', () => HttpResponse.json({ records: [] })),
    rest.delete('reportJobs/job', () => HttpResponse.json({})),
  );
  const store = createStore({});
  const { reportJobs, deleteReportJob } = reportsApi.endpoints;
  // The subscription that this dispatch opens is never ended. The deletion needs it: a query that
  // nobody subscribes to is not loaded again.
  await store.dispatch(reportJobs.initiate({ businessId: 'b' }));
  await store.dispatch(deleteReportJob.initiate('job'));
  // The second GET starts by itself after the deletion, and no promise here waits for it, hence
  // the polling.
  await expect.poll(() => api.requests.map(({ method }) => method)).toEqual(['GET', 'DELETE', 'GET']);
});
