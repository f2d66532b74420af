/*
 * Opens timesheets and schedules through the page's global functions and pages through them. Dates
 * on the screen depend on the period shown, so the tests compare a heading with one read earlier
 * instead of a fixed text. Other tests replace a stored pay period, hold back a piece of the
 * page's code, or reject a day and look for the note in its history after a reload.
 */
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('a worker checks the last pay period on a bad signal, and opens one of its days', async () => {
  const { page, api, events, errors } = await openPage('mobile-timesheet.html?call=mobileTimesheetRender()');
  await page.getByText('Status').waitFor();
  const title = await page.getByRole('heading').innerText();
  // Checked before the signal is cut, as the failed call may log an error.
  expect(errors).toEqual([]);

  api.conditions = ['offline'];
  await page.getByRole('button', { name: 'Previous' }).tap();
  await page.getByText('Please check your internet connection').waitFor();
  api.conditions = [];
  await page.getByText('Refresh').first().tap();
  // `nth` counts from zero, so this waits for a ninth row.
  await page.getByRole('row').nth(8).waitFor();
  // Refreshing has to load the period that was asked for when the signal failed, not return to the
  // first one.
  expect(await page.getByRole('heading').innerText()).not.toBe(title);

  await page.getByRole('row').nth(2).tap();
  // The latest request belongs to the period on the screen. Its query holds text, while the event
  // carries a number.
  const asked = api.requests.findLast(({ path }) => path === 'ta/timesheets/me')?.query;
  const weekStartDayOfTheYear = Number(asked?.startDayOfTheYear);
  const detail = expect.objectContaining({ weekStartDayOfTheYear });
  await expect.poll(() => events).toContainEqual({ name: 'timesheet:goToTimesheetDay', detail });
});

test('whoever comes back in a new pay period sees that one', async () => {
  const { page, errors } = await openPage('mobile-timesheet.html');
  // Waits for a second row before reading, so that the heading and the table aren't taken from a
  // page still loading.
  const readScreen = async () => {
    await page.getByRole('row').nth(1).waitFor();
    return [await page.getByRole('heading').innerText(), await page.getByRole('table').innerText()];
  };
  const shown = await readScreen();
  // Days 5 to 18 are 5 to 18 January 2025: a period of 14 days that is long over.
  const lastPeriod = { startYear: 2025, startDayOfTheYear: 5, endYear: 2025, endDayOfTheYear: 18 };
  await page.evaluate((period) => {
    // Replaces the period inside the stored entry and keeps whatever else is in it. If the page
    // had stored nothing, parsing the empty text would throw and the test would fail here.
    const kept = JSON.parse(localStorage.getItem('lastPayPeriod') ?? '');
    localStorage.setItem('lastPayPeriod', JSON.stringify({ ...kept, value: period }));
  }, lastPeriod);
  await page.reload();
  expect(await readScreen()).toEqual(shown);
  expect(errors).toEqual([]);
});

test('days to attest come as soon as their code can be fetched, and the timesheets show until then', async () => {
  const { page } = await openPage('widget.html?session=priya&call=renderTermsOfServiceStandalone()');
  // The page was opened with another view, so the code for attestations can be blocked before the
  // timesheets ask for it.
  await page.route(/AutoAttestationView/, (route) => route.abort());
  // The wait starts before the call that causes the failure. Started afterwards, it could miss the
  // event.
  const code = page.waitForEvent('requestfailed', (request) => request.url().includes('AutoAttestationView'));
  await page.evaluate('mobileTimesheetRender()');
  await code;
  await page.getByRole('row').nth(1).waitFor();
  // From here on the file can be had. The reload must try to fetch it again, and not stay with the
  // first failure.
  await page.unroute(/AutoAttestationView/);
  await page.evaluate('mobileTimesheetReload()');
  await page.getByText('Days to attest').waitFor();
});

test('a worker rejects a day with a word of explanation, and both stand in its history', async () => {
  const call = encodeURIComponent('mobileTimesheetDayRender(2025, 62, 61, "worker-1")');
  const { page, errors } = await openPage(`mobile-timesheet.html?session=dana&call=${call}`);
  await page.getByText('Clock-in').first().waitFor();
  await page.getByRole('button', { name: 'Reject' }).tap();
  await page.getByPlaceholder('Write your note').fill('I stayed until three');
  await page.getByRole('button', { name: 'Submit' }).tap();
  await page.getByPlaceholder('Write your note').waitFor({ state: 'detached' });
  await page.getByText('You rejected this timesheet').waitFor();

  await page.getByRole('tab', { name: 'History' }).tap();
  await page.getByText('Timesheet rejected').waitFor();
  // Draws the day anew, so that the note is shown from what the server has kept and not from what
  // was just typed.
  await page.evaluate('mobileTimesheetDayReload()');
  await page.getByText('sent a note: "I stayed until three"').waitFor();
  expect(errors).toEqual([]);
});

test('a worker looks at the schedule of this week, the next and the last', async () => {
  const { page, api } = await openPage('mobile-timesheet.html?call=renderScheduleShifts("worker-2")');
  const title = page.getByRole('heading');
  await page.getByRole('article').nth(3).waitFor();
  const titles = [await title.innerText()];
  for (const direction of ['Next', 'Previous', 'Previous']) {
    await page.getByRole('button', { name: direction }).tap();
    // Until the heading changes, it still names the week before. Reading it too early would put
    // the same title into the list twice.
    await expect.poll(() => title.innerText()).not.toBe(titles.at(-1));
    titles.push(await title.innerText());
  }
  // The titles are this week, next week, this week, last week. The first and third must agree, and
  // four views of three weeks make three requests.
  expect(titles[2]).toBe(titles[0]);
  await page.getByRole('article').nth(3).waitFor();
  // A week that is there already isn't asked for again.
  expect(api.requests.filter(({ path }) => path === 'ta/timesheets/week/worker-2')).toHaveLength(3);
});
