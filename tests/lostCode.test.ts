/*
 * Takes files away from a page that has worked before, and checks that it recovers. The tests
 * intercept requests in the browser, so that they fail, hang or get a 404, and then load the page
 * again, because interception doesn't touch what has already arrived. They cover scripts,
 * pictures, translated texts, and a release that has removed a file the open page still needs.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { openPage } from './openPage';

/** Each file of the program gets lost the first times that the page asks for it. */
async function loseFiles(page: Page, times: number) {
  // Counted for each address separately, so that a file that is first asked for late gets lost as
  // often as the early ones.
  const asked = new Map<string, number>();
  await page.route('**/assets/**', async (route) => {
    const file = route.request().url();
    const count = (asked.get(file) ?? 0) + 1;
    asked.set(file, count);
    // With `times` at 1, the first request has count 1 and is aborted; the second has count 2 and
    // goes through.
    await (count <= times ? route.abort() : route.continue());
  });
}

// When a file gets lost twice, the quick retry fails as well.
test.each([1, 2])('people read and comment although each file gets lost %i times', async (times) => {
  const { page, api } = await openPage('index.html?locale=he_IL');
  const post = page.getByRole('article').filter({ hasText: 'The new deck oven' });
  await post.waitFor();
  await loseFiles(page, times);
  await page.reload();
  await post.getByRole('button', { name: 'הוסף תגובה' }).tap();
  await page.getByRole('textbox', { name: 'הוסף תגובה' }).fill('Well done');
  await page.getByRole('button', { name: 'שלח' }).tap();
  const isComment = ({ path, method }: { path: string; method: string }) =>
    path.endsWith('/comments') && method === 'POST';
  await expect.poll(() => JSON.stringify(api.requests.filter(isComment))).toContain('Well done');
});

test.each(['main.js*', 'Feed-*'])('%s is asked for again when it never comes', async (file) => {
  const { page } = await openPage('index.html');
  const post = page.getByText('The new deck oven');
  await post.waitFor();
  // The empty handler neither answers nor aborts, so the page gets no error to react to and has to
  // notice the silence itself. `times: 1` lets the next request through.
  await page.route(`**/assets/${file}`, () => {}, { times: 1 });
  // By default, a reload waits for the load event, which a script that never comes can hold back
  // until the test times out.
  await page.reload({ waitUntil: 'commit' });
  await post.waitFor();
});

test('pictures that got lost are there with the signal', async () => {
  const { page } = await openPage('index.html');
  const picture = /new-oven/;
  await page.route(picture, (route) => route.abort());
  await page.reload();
  const post = page.getByRole('article').filter({ hasText: 'The new deck oven' });
  // Shows that the picture has failed before the way is opened again. Nothing reloads the page
  // after that, so the app has to ask for the picture anew.
  await post.getByText('Photo').waitFor();
  await page.unroute(picture);
  await post.locator('img[src*=new-oven]').waitFor();
});

test('texts and dates that got lost take the place of the English ones as soon as they come', async () => {
  const { page } = await openPage('mobile-time-off.html');
  // Matches addresses with `/de/` or `/de-`, which the test relies on for both the texts and the
  // dates.
  const german = /\/de[/-]/;
  await page.route(german, (route) => route.abort());
  await page.goto(`${page.url()}?locale=de`);
  await page.getByRole('button', { name: 'Request time off' }).waitFor();
  await page
    .getByText(/^(Mon|Tue|Wed|Thu|Fri|Sat|Sun), /)
    .first()
    .waitFor();
  await page.unroute(german);
  await page.getByRole('button', { name: 'Abwesenheit anfragen' }).waitFor();
  await page
    .getByText(/^(Mo|Di|Mi|Do|Fr|Sa|So)\., /)
    .first()
    .waitFor();
});

test.each([
  { state: 'as its own code has drawn it', change: '', isLoadedAnew: true },
  {
    state: 'on which the app has drawn a screen since',
    change: 'renderMobileTimeOff()',
    isLoadedAnew: false,
  },
  {
    state: 'on which somebody has written',
    change: 'document.body.dispatchEvent(new Event("input"))',
    isLoadedAnew: false,
  },
])('after a release, a page $state is loaded anew: $isLoadedAnew', async ({ change, isLoadedAnew }) => {
  const { page, events } = await openPage('mobile-time-off.html');
  // Stays in force after the page is loaded anew, which is why the test ends at the button and
  // doesn't open the form again.
  await page.route('**/assets/TimeOffRequestForm-*', (route) => route.fulfill({ status: 404 }));
  await page.reload();
  const request = page.getByRole('button', { name: 'Request time off' });
  await request.waitFor();
  // Leaves a mark on the window. It is gone once the page has been loaded anew, and still there if
  // the page was kept.
  await page.evaluate(`isOldPage = true; ${change}`);
  await request.tap();
  const message = page.getByText("There's a newer version of this page.");
  await message.waitFor();
  await expect
    .poll(() => events.filter(({ name }) => name === 'global:onError'))
    .toMatchObject([{ detail: { event: 'api.error', error: expect.any(Error) } }]);

  await page.getByRole('button', { name: 'Refresh' }).tap();
  if (isLoadedAnew) await page.waitForFunction('!window.isOldPage');
  // A page loaded anew shows its button again; one that was kept has to go on showing the message,
  // so that what somebody did there isn't lost.
  await (isLoadedAnew ? request : message).waitFor();
  expect(await page.evaluate('window.isOldPage')).toBe(isLoadedAnew ? undefined : true);
});
