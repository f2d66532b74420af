import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a worker checks the last pay period on a bad signal, and opens one of its days', async () => {
  const { page, api, events, errors } = await openPage('mobile-timesheet.html?call=mobileTimesheetRender()');
  await page.getByText('Status').waitFor();
  const title = await page.getByRole('heading').innerText();
  expect(errors).toEqual([]);

  api.conditions = ['offline'];
  await page.getByRole('button', { name: 'Previous' }).tap();
  await page.getByText('Please check your internet connection').waitFor();
  api.conditions = [];
  await page.getByText('Refresh').first().tap();
  await page.getByRole('row').nth(8).waitFor();
  expect(await page.getByRole('heading').innerText()).not.toBe(title);

  await page.getByRole('row').nth(2).tap();
  const asked = api.requests.findLast(({ path }) => path === 'ta/timesheets/me')?.query;
  const weekStartDayOfTheYear = Number(asked?.startDayOfTheYear);
  const detail = expect.objectContaining({ weekStartDayOfTheYear });
  expect(events).toContainEqual({ name: 'timesheet:goToTimesheetDay', detail });
});
