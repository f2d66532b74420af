/*
 * Follows pages through the end or the renewal of a session. Refusals come from `api.conditions`,
 * which a test sets and clears, or from handlers laid over the API for one test. The pages are
 * steered through global functions such as `newsfeedForceRefresh`, and people are told apart by
 * the session ids in the records. The last two tests are about unsent text: whose it is, and how
 * long it is kept.
 */
import { HttpResponse, http } from 'msw';
import { expect, test } from 'vitest';
import { refuse, rest } from '../dev/api/rest';
import { people } from '../dev/records/people';
import { openPage } from './openPage';

const findPerson = (name: string) => people.find(({ userName }) => userName === name);

test('when a session ends, the app hears it once, nothing more loads, and the next person has to sign in', async () => {
  const { page, api, events } = await openPage('index.html');
  await page.getByText('The new deck oven').waitFor();
  const count401 = () => events.filter(({ name }) => name === 'global:on401').length;

  api.conditions = ['401'];
  await page.evaluate('newsfeedForceRefresh()');
  await page.getByText('Your session has ended. Please sign in again.').waitFor();
  api.conditions = [];
  // The API answers normally again by now, so if the change of location brings no request, it is
  // the page itself that holds back.
  const requestCount = api.requests.length;
  await page.evaluate("newsfeedChangeLocation('loc-rhein')");
  // That nothing happens can't be awaited. The pause gives a late request the time to show up in
  // the log.
  await page.waitForTimeout(300);
  expect(api.requests).toHaveLength(requestCount);
  expect(count401()).toBe(1);

  await page.evaluate(
    "options = { apiPath: '/tavrin/' }; renderLoginPage({ urlEnterpriseName: 'harborlane' })",
  );
  await page.getByPlaceholder('Password').waitFor();
  // At a successful sign-in this event comes last, before the newsfeed opens. Without it, nobody
  // was let through on the ended session.
  expect(events).not.toContainEqual(expect.objectContaining({ name: 'login:unmount' }));
});

test('a session that the server renews in one web view goes on in the others, also in those that open later', async () => {
  const { page, api, events } = await openPage('index.html');
  const luis = findPerson('luis')?.sessionId;
  await page.getByText('The new deck oven').waitFor();
  // A page of the same context shares its storage with the first, as several web views of one app
  // do.
  const clock = await page.context().newPage();
  await clock.goto(new URL('mobile_clocking_widget.html', page.url()).href);
  await clock.getByText('Clock in').first().waitFor();

  const caller = api.records.people.find(({ sessionId }) => sessionId === luis);
  // A handler that returns undefined leaves the request to the next one that matches. The first
  // refuses the old id from the moment the person's record holds another. Until then requests pass
  // it, so the call that brings the renewal isn't refused itself.
  api.override(
    http.all('*/tavrin/*', ({ request }) =>
      request.headers.get('sessionId') === luis && caller?.sessionId !== luis
        ? refuse('SessionExpired', 401)
        : undefined,
    ),
    rest.get('v1/newsfeed', () => {
      // The renewal happens once: the next line changes the record, and from then on the newsfeed
      // is answered as usual.
      if (caller?.sessionId !== luis) return undefined;
      Object.assign(caller ?? {}, { sessionId: 'renewed' });
      return HttpResponse.json({ _metadata: {}, records: [] }, { headers: { sessionId: 'renewed' } });
    }),
  );
  await page.evaluate('newsfeedForceRefresh()');
  const renewed = { name: 'global:onApiCallEnd', detail: expect.objectContaining({ sessionId: 'renewed' }) };
  await expect.poll(() => events).toContainEqual(renewed);

  // Makes the second page load again. Its latest request has to carry the new id, which that page
  // never received in an answer of its own.
  await clock.evaluate("document.dispatchEvent(new CustomEvent('global:reinit'))");
  await expect.poll(() => api.requests.at(-1)).toMatchObject({ headers: { sessionid: 'renewed' } });
  // The app opens the page again with the session from before the renewal.
  await clock.reload();
  await clock.getByText('Clock in').first().waitFor();
  expect(await clock.getByText('Your session has ended').count()).toBe(0);
  expect(events.map(({ name }) => name)).not.toContain('global:on401');
});

test.each([
  'login.html?session=luis&call=renderAddEmployment(null)',
  'login.html?session=luis&call=renderSetupTavrinProfile({})',
  'instant_pay.html?session=luis',
])('%s says that the session has ended, and leads to no sign-in without a word', async (address) => {
  const { page } = await openPage(`${address}&api=401@relogin`);
  await page.getByText('Your session has ended. Please sign in again.').waitFor();
});

test('what somebody wrote when their session ended waits for them, and for nobody else', async () => {
  const { page, api } = await openPage('index.html?session=dana&call=newsfeedRenderNewPost()');
  const text = page.getByRole('textbox');
  // Returns when the editor shows exactly this text, so that the next step doesn't overtake the
  // typing.
  const write = async (post: string) => {
    await text.fill(post);
    await expect.poll(() => text.textContent()).toBe(post);
  };
  // Switches the person within the same page. Nothing is reloaded, so text left over in memory
  // would show up, too.
  const openAs = (person: string) =>
    page.evaluate(`options.sessionId = '${findPerson(person)?.sessionId}'; newsfeedRenderNewPost()`);

  await write('The lift is broken');
  api.conditions = ['401'];
  await page.evaluate('newsfeedSubmitPost()');
  await page.getByText('Your session has ended. Please sign in again.').waitFor();
  api.conditions = [];
  // The order matters: a look by somebody else must neither show the text nor use it up before its
  // writer returns.
  await openAs('priya');
  await text.waitFor();
  expect(await text.textContent()).toBe('');
  await openAs('dana');
  await expect.poll(() => text.textContent()).toBe('The lift is broken');

  await page.evaluate('newsfeedSubmitPost()');
  await expect.poll(() => text.textContent()).toBe('');
  // An empty editor could still have a stored copy behind it. The reload would bring that back.
  await page.reload();
  await text.waitFor();
  expect(await text.textContent()).toBe('');
});

test('an unsent change of a post is back after a reload, but not once the post says something else', async () => {
  // The post travels in the page's address as part of the call, so another address stands for
  // another state of the same post.
  const post = { objectId: 'post-tip-change', message: '<p>Tips on Friday</p>' };
  const call = encodeURIComponent(`newsfeedRenderEditPost(${JSON.stringify(post)})`);
  const { page } = await openPage(`index.html?session=dana&call=${call}`);
  const text = page.getByRole('textbox');
  await expect.poll(() => text.textContent()).toBe('Tips on Friday');
  await text.fill('Tips on Friday!');
  await expect.poll(() => text.textContent()).toBe('Tips on Friday!');
  await page.reload();
  await expect.poll(() => text.textContent()).toBe('Tips on Friday!');
  // The id stays and the message changes from Friday to Monday. The kept text began from the old
  // message and must give way to the new one.
  await page.goto(page.url().replace('Friday', 'Monday'));
  await expect.poll(() => text.textContent()).toBe('Tips on Monday');
});
