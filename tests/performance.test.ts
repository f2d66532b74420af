/*
 * Follows a worker through the performance pages in one long visit, from the score to periods,
 * rules, leaderboard and badges, and out to the app. Each part starts on the screen where the last
 * `goBack()` ended, so the order of the steps matters. What the page shows is checked together
 * with the start date it sent to the server, which tells whether the chosen period was really
 * asked for.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a worker looks at score, colleagues, badges and rules, also of the period before, and goes back to the app', async () => {
  const { page, api, events, errors } = await openPage(
    'employee_performance.html?call=renderEPRMobile("engagement-2")',
  );
  const goBack = () => page.evaluate('goBack()');
  // The third to fifth periods of the records, which are also the buttons `nth(2)` to `nth(4)`
  // below.
  const [, , before, present, next] = api.records.rewards.assessmentPeriods;
  // Looks through all requests since the page was opened, so it tells that a period was asked for,
  // but not when.
  const wasAsked = (path: string, fromDate?: string) =>
    api.requests.some((request) => request.path === path && request.query.fromDate === fromDate);

  await page.getByText('Your score').waitFor();
  expect(api.requests.filter(({ path }) => path === 'employee/perfrewards/texts')).toHaveLength(1);
  await page.getByText('View score details').tap();
  const periods = page.getByRole('button', { name: 'Assessment period' });
  // Matches only if the fourth button is also the pressed one: the present period is chosen from
  // the start.
  await periods.nth(3).and(page.locator('[aria-pressed=true]')).waitFor();
  // A period still to come can't be chosen. The second argument is the message of a failure, here
  // the period's start date.
  expect(await periods.nth(4).isDisabled(), next?.startDate).toBe(true);
  await page.getByRole('rowheader').first().waitFor();
  expect(wasAsked('employee/score/list', present?.startDate)).toBe(true);

  // The period before is over, so it shows all its four weeks.
  await periods.nth(2).tap();
  await expect.poll(() => page.getByRole('table').count()).toBe(4);
  expect(wasAsked('employee/score/list', before?.startDate)).toBe(true);
  await page
    .getByRole('button', { name: /^Notes/, disabled: false })
    .first()
    .tap();
  await page.getByText('The bus was late').waitFor();

  // From the scores to the rules of the same period, and back by two steps.
  await page.getByRole('link', { name: 'Rules' }).tap();
  await page.getByRole('tab', { name: 'Productivity' }).tap();
  await page.getByText('FLOOR(loaves / 20)').waitFor();
  expect(wasAsked('employee/score/rules', before?.startDate)).toBe(true);
  await goBack();
  // The first step back has to return to the scores with the earlier period still chosen, not the
  // present one.
  await periods.nth(2).and(page.locator('[aria-pressed=true]')).waitFor();
  await goBack();

  await page.getByText('View leaderboard').tap();
  await page.getByText('Luis Ortega').first().waitFor();
  // The leaderboard is opened from the home screen and asks for the present period, although the
  // scores were last seen for the one before.
  expect(wasAsked('employee/score/card/ranks', present?.startDate)).toBe(true);
  await goBack();
  await page.getByText('View details').tap();
  await page.getByText('Cover shifts for your colleagues.').waitFor();
  await goBack();

  await page.getByText('Your score').waitFor();
  // So far, each step back has stayed within the pages; the app must not have been told to close
  // them.
  expect(events.map(({ name }) => name)).not.toContain('epr:unmount');
  // Two steps back at once lead from the leaderboard to the home screen, and out of that.
  await page.getByText('View leaderboard').tap();
  await page.getByText('Luis Ortega').first().waitFor();
  // Both calls run in one go, with no time to draw in between. The second must already count from
  // the home screen, or the page would never be left.
  await page.evaluate('goBack(), goBack()');
  await expect.poll(() => events).toContainEqual({ name: 'epr:unmount', detail: null });
  expect(errors).toEqual([]);
});
