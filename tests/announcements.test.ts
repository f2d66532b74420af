/*
 * Reads, searches, answers and deletes announcements in a browser, with a server whose failures
 * the tests switch on and off. `api.conditions` makes whole paths fail, while `api.override`
 * decides request by request. The usual pattern is to let an action fail, check that the screen
 * has gone back, lift the failure and try again. `listCalls` then shows which requests this took,
 * so an extra or a missing call fails the test too.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { holdBack } from '../dev/api/holdBack';
import { refuse, rest } from '../dev/api/rest';
import type { StandInApi } from '../dev/api/standInApi';
import { openPage } from './openPage';

const PATH = 'v1.1/messaging/targetedAnnouncements';

/**
 * `more` is put at the end of an address that already has a query, so it must begin with "&".
 */
const openAnnouncement = (number: number, more = '') =>
  openPage(`announcement_view.html?call=announcementSingleRender("announcement-${number}")${more}`);

/** The calls for announcements, as "GET 0" for the first page of the list. */
const listCalls = (api: StandInApi) =>
  api.requests
    .filter(({ path }) => path.startsWith(PATH))
    .map(({ method, path, query }) => [method, path.replace(PATH, ''), query.page].filter(Boolean).join(' '));

const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();

/**
 * Takes just the buttons that sit directly in the list, which leaves out "Refresh", "Clear" and
 * others elsewhere on the page.
 */
const rowsOf = (page: Page) => page.locator('[aria-busy] > button');

test('a worker sees every page of the announcements, and opens one', async () => {
  const { page, api, events, errors } = await openPage('announcement_list.html');
  await expect.poll(() => rowsOf(page).count()).toBe(28);
  // The second page is fetched without a tap, and no third one is asked for.
  expect(listCalls(api)).toEqual(['GET 0', 'GET 1']);
  await page.getByText('Fire drill on Thursday').tap();
  await expect
    .poll(() => events.filter(({ name }) => name === 'announcement:open'))
    .toEqual([{ name: 'announcement:open', detail: 'announcement-1' }]);
  expect(errors).toEqual([]);
});

test('a page that has failed is asked for again, and of two searches the newer one counts', async () => {
  const { page, api } = await openPage(`announcement_list.html?api=500@${PATH}`);
  await page.getByText('Something went wrong').waitFor();
  // Looked up at each request, so changing it later is enough to end the failure.
  let isBusy = true;
  // Only the second page is refused. `undefined` leaves a request to the ordinary answer.
  api.override(
    rest.get(PATH, ({ request }) =>
      isBusy && request.url.includes('page=1') ? refuse('Busy', 500) : undefined,
    ),
  );
  api.conditions = [];
  await tap(page, 'Refresh');
  await page.getByText('Fire drill on Thursday').waitFor();
  await page.getByText('Something went wrong').waitFor();
  isBusy = false;
  // This press asks for the second page alone. The first one is already shown, so "GET 1" appears
  // twice below and "GET 0" gets no further entry.
  await tap(page, 'Refresh');
  await expect.poll(() => rowsOf(page).count()).toBe(28);
  // The first page was asked for three times: early, while the code loaded; by the screen; and after "Refresh".
  expect(listCalls(api)).toEqual(['GET 0', 'GET 0', 'GET 0', 'GET 1', 'GET 1']);

  const { held, release } = holdBack();
  api.override(
    rest.get(`${PATH}/search`, async ({ request }) => {
      // Keeps the older search waiting until `release` is called, so that its answer comes after
      // the newer one.
      if (request.url.includes('oven')) await held;
      return undefined;
    }),
  );
  const search = page.getByPlaceholder('Search announcements');
  // Set up before the search starts, so that the answer can not be missed.
  const lateAnswer = page.waitForResponse(/searchText=oven/);
  await search.fill('oven');
  await search.fill('fire');
  await expect.poll(() => rowsOf(page).count()).toBe(1);
  // Let go once the newer result is on the screen, which is the moment when a late answer could
  // replace it.
  release();
  await (await lateAnswer).finished();
  // Two frames give the page time to draw the late answer if it wrongly took it. The check that
  // follows does not wait by itself.
  await page.evaluate('new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))');
  expect(await rowsOf(page).allInnerTexts()).toEqual([expect.stringContaining('Fire drill')]);
  await search.fill('no such thing');
  await page.getByText('There are no announcements to show').waitFor();
  await tap(page, 'Clear');
  await page.getByText('How was the new oven?').first().waitFor();
});

test('an announcement counts as read, is liked and acknowledged, and its sender sees who did', async () => {
  const { page, api, events } = await openAnnouncement(1);
  await page.getByText('leave everything').waitFor();
  const detail = expect.objectContaining({
    objectId: 'announcement-1',
    title: 'Fire drill on Thursday at 10',
  });
  await expect.poll(() => events).toContainEqual({ name: 'announcement:loaded', detail });
  // Opening the announcement marks it as read, and the count is asked for after that.
  await expect
    .poll(() => listCalls(api))
    .toEqual(['GET /announcement-1', 'PUT /announcement-1/read', 'GET /count']);
  await page.getByText('Escape routes.pdf').waitFor();
  // Checked after the other attachment has appeared, since before that a count of 0 would prove
  // nothing.
  expect(await page.getByText('notes.txt').count()).toBe(0);

  // What the server refuses is taken back.
  api.conditions = ['500@like', '500@acknowledge'];
  // Each press is refused in turn, and the number must be back at 3 before the next one.
  for (const name of ['Like', 'Acknowledge']) {
    await tap(page, name);
    await page.getByText('Something went wrong').first().waitFor();
    await page.getByText('3', { exact: true }).waitFor();
  }
  api.conditions = [];
  await tap(page, 'Acknowledge');
  await tap(page, 'Like');
  await tap(page, 'Acknowledged');
  await page.getByText('5', { exact: true }).waitFor();
  // Two refused calls and two accepted ones. The tap on "Acknowledged" sends none.
  await expect
    .poll(() => listCalls(api).filter((call) => /PUT .*(like|acknowledge)/.test(call)))
    .toHaveLength(4);

  // Replaces the first "?" only, which adds the sender's session and keeps the rest of the
  // address.
  await page.goto(page.url().replace('?', '?session=dana&'));
  await tap(page, 'All 5');
  await page.getByText('Recipients: 10').waitFor();
  await page.getByRole('tab', { name: '3' }).tap();
  // Polled, because the list of the previous tab may still be there right after the tap.
  await expect.poll(() => page.getByRole('dialog').getByText('Jonas Keller').count()).toBe(0);
  await page.getByRole('dialog').getByText('Luis Ortega').waitFor();
});

test('a worker answers a survey, also after the server has refused it, and sees the results', async () => {
  const { page, api, errors } = await openAnnouncement(2);
  await page.getByLabel('Evenly').check();
  // Without stars and a text there is nothing to send.
  await tap(page, 'Submit');
  // `force` skips the checks Playwright makes before it acts, such as whether something else
  // covers the radio button.
  await page.getByRole('radio', { name: '4/5' }).check({ force: true });
  await page.getByPlaceholder('Write something').fill('Warm & quick');
  api.conditions = ['500@polls/survey'];
  await tap(page, 'Submit');
  await page.getByText('Something went wrong').waitFor();
  api.conditions = [];
  await tap(page, 'Submit');
  await page.getByText('Response sent').waitFor();
  const sent = api.requests.filter(({ path }) => path === 'polls/survey');
  // The refused request and the repeated one. The early "Submit" with two answers missing has sent
  // nothing.
  expect(sent).toHaveLength(2);
  // Shared by the three answers. The one for a choice names its option after the spread and so
  // replaces the empty id.
  const answer = { workerId: 'member-2', pollQuestionOptionId: '' };
  // The note travels as HTML, so the typed "&" becomes "&amp;", while the stars are sent as the
  // number 4.
  expect(sent[1]?.body).toEqual({
    record: {
      pollId: 'poll-oven',
      workerId: 'member-2',
      answers: [
        { ...answer, pollQuestionId: 'oven-note', value: '<p>Warm &amp; quick</p>\n' },
        { ...answer, pollQuestionId: 'oven-heat', pollQuestionOptionId: 'oven-heat-1', value: 'Evenly' },
        { ...answer, pollQuestionId: 'oven-stars', value: 4 },
      ],
    },
  });
  await tap(page, 'Show results');
  await page.locator('label', { hasText: 'Evenly' }).getByText('2', { exact: true }).waitFor();
  await page.locator('label', { hasText: 'Pizza' }).getByText('0', { exact: true }).waitFor();

  // After a reload the answer has to come from the server, and the form must stay closed to a
  // second one.
  await page.reload();
  await page.getByText('Response sent').waitFor();
  expect(await page.getByLabel('Evenly').isChecked()).toBe(true);
  expect(await page.getByLabel('Evenly').isDisabled()).toBe(true);
  // The refusal made above leaves an error with "500" in it. Any other error fails the test.
  expect(errors.filter((error) => !error.includes('500'))).toEqual([]);
});

test('off the clock an announcement stays locked and unread until the worker agrees to look in', async () => {
  const { page, api } = await openAnnouncement(1, '&session=ada');
  // Matches the text only while it lies in an `inert` part, so its going means that the text is
  // unlocked, not that it has disappeared.
  const lockedText = page.locator('[inert]').getByText('leave everything');
  await lockedText.waitFor();
  await tap(page, 'View anyway');
  // Asking to look in is not enough: until "OK" is pressed, the announcement has been fetched but
  // not marked as read.
  expect(listCalls(api)).toEqual(['GET /announcement-1']);
  await tap(page, 'OK');
  await lockedText.waitFor({ state: 'detached' });
  await expect.poll(() => listCalls(api)).toContain('PUT /announcement-1/read');
});

test('on the console the sender deletes an announcement, which stays when the server refuses', async () => {
  const call = encodeURIComponent(
    'chatRender({"appId":"usual","userId":"member-1","accessToken":"stand-in"})',
  );
  const { page, api, events } = await openPage(`index.html?session=dana&theme=console&call=${call}`);
  await page.setViewportSize({ width: 1200, height: 800 });
  const isTold = () => events.some(({ name }) => name === 'announcement:onDeleted');
  const row = rowsOf(page).filter({ hasText: 'Fire drill' });
  const remove = async () => {
    await tap(page, 'More options');
    await page.getByRole('menuitem', { name: 'Delete' }).tap();
    await tap(page, 'Delete');
  };
  await row.tap();
  // Limited to this one announcement, so the list itself keeps working.
  api.conditions = [`500@${PATH}/announcement-1`];
  await remove();
  await page.getByText('Something went wrong').waitFor();
  // After a refusal nobody may be told of a deletion, and the row must still be in the list.
  expect(isTold()).toBe(false);
  expect(await row.isVisible()).toBe(true);
  api.conditions = [];
  await remove();
  await row.waitFor({ state: 'hidden' });
  await expect.poll(isTold).toBe(true);
  // The pattern keeps the calls for list pages and drops those for a single announcement. Each
  // page was fetched once, so the row went away without the list being loaded again.
  expect(listCalls(api).filter((asked) => /GET \d/.test(asked))).toEqual(['GET 0', 'GET 1']);

  // Whoever comes later, from a notification, learns that it has gone.
  await page.goto(new URL('announcement_view.html', page.url()).href);
  await page.getByText('Not available').waitFor();
});
