/*
 * Opens dashboard widgets by a call in the address of widget.html and compares the text they draw.
 * A test that needs other answers registers a handler through api.override and then makes the page
 * ask again, by forceRefresh or a reload.
 */
import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { rest } from '../dev/api/rest';
import { openPage } from './openPage';

test('a manager looks at the week on the home screen, and has it counted anew', async () => {
  const call = encodeURIComponent('dashboardRenderWidget("PayrollProjection", {"hasTAFeature": true})');
  const { page, api, events, errors } = await openPage(`widget.html?session=dana&call=${call}`);
  const today = page.locator('svg text', { hasText: 'As of' });
  await today.waitFor();
  await page.getByText('7.5 h over budget').waitFor();
  await expect.poll(() => events).toContainEqual({ name: 'dashboard:screenChange', detail: {} });

  const headerIds = ['Location', '', '', 'Budget Variance'];
  // The first answer says that counting is still in progress, so the widget has to ask again. Only
  // the second one, with -1 in the Budget Variance column, leads to "1 h under budget".
  const answers = [
    { responseStatus: 'PROGRESS', record: { headerIds, reportWeekData: [['Pier', '', '', 2]] } },
    { responseStatus: 'SUCCESS', record: { headerIds, reportWeekData: [['Pier', '', '', -1]] } },
  ];
  // Each request takes one answer from the front of the list; a third one would get an empty
  // object.
  api.override(rest.get('kpi/getAnalyticsKpi', () => HttpResponse.json(answers.shift() ?? {})));
  await page.evaluate('forceRefresh()');
  await page.getByText('1 h under budget').waitFor();
  const asked = api.requests.filter(({ path }) => path === 'kpi/getAnalyticsKpi');
  // Only the first of the two requests may force a new count. The follow-up merely asks for its
  // result.
  expect(asked.slice(-2).map(({ query }) => query.forceRefresh)).toEqual(['true', 'false']);
  expect(errors).toEqual([]);
});

test.each([
  { widget: 'LocationSummary', text: 'Projected within budget' },
  { widget: 'ComplianceViolations', text: 'Violations' },
  { widget: 'TimesheetApprovalRate', text: '> 48 h' },
  { widget: 'LaborForecast', text: 'Ideal hours' },
])('$widget shows "$text"', async ({ widget, text }) => {
  const { page, errors } = await openPage(`widget.html?session=dana&call=dashboardRenderWidget("${widget}")`);
  await page.getByText(text, { exact: true }).first().waitFor();
  expect(errors).toEqual([]);
});

test('a location that names no first day of the week has weeks from Sunday to Saturday', async () => {
  const { page, api } = await openPage(
    'widget.html?session=dana&call=dashboardRenderWidget("PayrollProjection")',
  );
  api.override(
    rest.get('business/getBusiness/:id', ({ params }) =>
      HttpResponse.json({ businessId: params.id, timeZone: 'America/New_York', firstDayOfWeek: null }),
    ),
  );
  await page.reload();
  await page.getByText('7.5 h over budget').waitFor();
  const days = await page.getByRole('rowheader').allTextContents();
  // Indexes 0 and 6 are the two ends of a week of seven rows.
  expect([days[0], days[6]]).toEqual(['Sun', 'Sat']);
});
