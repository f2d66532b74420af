import { HttpResponse } from 'msw';
import { afterEach, expect, test, vi } from 'vitest';
import { comeBackAfter } from '../../../../dev/api/comeBackAfter';
import { holdBack } from '../../../../dev/api/holdBack';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { rest } from '../../../../dev/api/rest';
import type { StandInApi } from '../../../../dev/api/standInApi';
import { allAnswered } from '../../../../dev/api/testApi';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { widgetCache } from '../../../core/storage/widgetCache';
import { DashboardLaborForecast } from '../forecast/DashboardLaborForecast';
import { DashboardComplianceViolations } from '../kpi/DashboardComplianceViolations';
import { DashboardPayrollProjection } from '../kpi/DashboardPayrollProjection';

// The cache outlives a rendered app, which the first test relies on. Left filled, it could hand
// one test's figures to the next.
afterEach(() => widgetCache.clear());

test('the console shows a fresh result again without asking, until somebody wants it counted anew', async () => {
  const dana = ['dana', { themeName: 'console' }] as const;
  const first = await renderInApp(<DashboardComplianceViolations />, ...dana);
  await expect.element(first.screen.getByText('Violations', { exact: true })).toBeVisible();
  await first.screen.unmount();

  // This `api` belongs to the second rendering, so an empty list of calls means that the figures
  // came from the cache.
  const { api, screen } = await renderInApp(<DashboardComplianceViolations />, ...dana);
  await expect.element(screen.getByText('Violations', { exact: true })).toBeVisible();
  expect(listReportCalls(api)).toEqual([]);
  dispatchIntegrationEvent('global:reload');
  // Exactly one call, and with `forceRefresh` set: the query holds it as text.
  await expect.poll(() => listReportCalls(api)).toEqual(['true']);
});

test('a late answer for the location before changes nothing', async () => {
  const { held, release } = holdBack();
  const { api, screen } = await renderInApp(<DashboardComplianceViolations />, 'dana', {}, (standIn) =>
    standIn.override(
      rest.get('kpi/getAnalyticsKpi', async ({ request }) => {
        const isNew = request.headers.get('locationId') === 'loc-rhein';
        // Only the answer for the old location waits. The new one comes first with 7, and a 3 on
        // the screen would be the late one.
        if (!isNew) await held;
        return answerViolations(isNew ? 7 : 3);
      }),
    ),
  );
  // The first request has to be under way before the location changes, or there would be no late
  // answer to test.
  await expect.poll(() => listReportCalls(api)).not.toEqual([]);
  dispatchIntegrationEvent('global:businessChanged', { businessId: 'loc-rhein' });
  await expect.element(screen.getByText('7', { exact: true })).toBeVisible();

  // Listens before the release, so the end of the late call can't be missed. Only after it does a
  // second look at the 7 prove anything.
  const heard = vi.fn();
  document.addEventListener('global:onApiCallEnd', heard, { once: true });
  release();
  await expect.poll(() => heard).toHaveBeenCalled();
  await expect.element(screen.getByText('7', { exact: true })).toBeVisible();
});

test('after a failed refresh of old figures a tap brings new ones, and columns that are missing stay open', async () => {
  const { api, screen } = await renderInApp(<DashboardComplianceViolations />, 'dana');
  await expect.element(screen.getByText('Violations', { exact: true })).toBeVisible();
  // From here on the report calls fail, until the list is emptied again.
  api.conditions = ['500@kpi'];
  dispatchIntegrationEvent('global:reload');
  const reload = screen.getByRole('button', { name: 'Reload' });
  await expect.element(reload).toBeVisible();
  api.conditions = [];
  api.override(rest.get('kpi/getAnalyticsKpi', () => answerViolations(5)));
  await reload.click();
  await expect.element(screen.getByText('5', { exact: true })).toBeVisible();
  // The new answer has a column for the total alone, so the two other figures show dashes and not
  // a 0.
  await expect.poll(() => screen.getByText('--').all()).toHaveLength(2);
});

test('a widget that lost its signal comes by itself, and keeps its figures when it or another one loses it again', async () => {
  const { api, screen } = await renderInApp(<DashboardComplianceViolations />, 'dana', {}, ({ conditions }) =>
    conditions.push('offline@kpi'),
  );
  await expect.element(screen.getByRole('button', { name: 'Reload' })).toBeVisible();
  api.conditions = [];
  const figures = screen.getByText('Violations', { exact: true });
  // Nobody taps here: the widget has to ask again without help once the signal is back.
  await expect.element(figures).toBeVisible();

  api.conditions = ['offline@kpi'];
  // Set up before the reload for the same reason as above: the figures are only looked at after
  // the request has really failed.
  const lost = vi.fn();
  document.addEventListener('global:onNetworkRequestFailed', lost, { once: true });
  dispatchIntegrationEvent('global:reload');
  await expect.poll(() => lost).toHaveBeenCalled();
  await expect.element(figures).toBeVisible();
});

test('whoever looks again later keeps the figures when newer ones fail, and never takes those of last week for new', async () => {
  const { api, screen } = await renderInApp(<DashboardComplianceViolations />, 'dana');
  const figures = screen.getByText('Violations', { exact: true });
  await expect.element(figures).toBeVisible();
  api.conditions = ['500@kpi'];
  // Six minutes away are enough for a second request, which fails. The figures on the screen are
  // still good enough to stay.
  comeBackAfter(6 * 60_000);
  await expect.poll(() => listReportCalls(api)).toHaveLength(2);
  await allAnswered(api);
  await expect.element(figures).toBeVisible();
  // After eight days the old figures belong to another week. Requests still fail, so the notice
  // with its button must replace them.
  comeBackAfter(8 * 24 * 3_600_000);
  await expect.element(screen.getByRole('button', { name: 'Reload' })).toBeVisible();
});

test('a report that has failed is asked for again when the app begins anew', async () => {
  const { api, screen } = await renderInApp(<DashboardComplianceViolations />, 'dana', {}, ({ conditions }) =>
    conditions.push('500@kpi'),
  );
  await expect.element(screen.getByRole('button', { name: 'Reload' })).toBeVisible();
  api.conditions = [];
  // The button is left alone, so the new request can only come from this event.
  dispatchIntegrationEvent('global:reinit');
  await expect.element(screen.getByText('Violations', { exact: true })).toBeVisible();
});

test('a chart has no bars for hours that the report lacks', async () => {
  // The columns are named, but there is no row for any day.
  const record = { headerIds: ['Location', 'Role', 'Day', 'Published Hrs'], reportData: [] };
  const { screen } = await renderInApp(<DashboardPayrollProjection hasTAFeature />, 'dana', {}, (api) =>
    api.override(
      rest.get('kpi/getAnalyticsKpi', () => HttpResponse.json({ responseStatus: 'SUCCESS', record })),
    ),
  );
  // The cells are those of the table for screen readers. Seven are expected although the report
  // has no rows, the first of them with 0 hours.
  await expect.element(screen.getByRole('cell').first()).toHaveTextContent('Scheduled hours 0 h');
  expect(screen.getByRole('cell').all()).toHaveLength(7);
});

// The first content isn't JSON and the second has no list. `readForecast` turns both into an empty
// list, for which `GroupedBarChart` shows its text instead of axes.
test.each([
  { Widget: DashboardLaborForecast, record: { content: '<html>' } },
  { Widget: DashboardLaborForecast, record: { content: '{"records":null}' } },
  { Widget: DashboardPayrollProjection, record: {} },
])('a chart of $record says that there is none', async ({ Widget, record }) => {
  // Both paths get the same answer, so the test works for either widget.
  const answer = () => HttpResponse.json({ responseStatus: 'SUCCESS', record });
  const { screen } = await renderInApp(<Widget />, 'dana', {}, (api) =>
    api.override(rest.get('widget/getContent', answer), rest.get('kpi/getAnalyticsKpi', answer)),
  );
  await expect.element(screen.getByText('No data')).toBeVisible();
});

/**
 * One entry for each report call, in the order of the requests: the length counts them, and the
 * values tell which ones were forced.
 */
function listReportCalls({ requests }: StandInApi) {
  return requests.filter(({ path }) => path === 'kpi/getAnalyticsKpi').map(({ query }) => query.forceRefresh);
}

function answerViolations(count: number) {
  const record = { headerIds: ['Total Violations'], reportData: [[count]] };
  return HttpResponse.json({ responseStatus: 'SUCCESS', record });
}
