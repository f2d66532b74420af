import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import type { StoredPost } from '../dev/features/feed/posts';
import { openPage } from './openPage';

/** Taps on who wrote the post. */
const openPost = (page: Page, text: string) =>
  page.getByRole('article').filter({ hasText: text }).locator('header button').first().tap();

test('the newsfeed opens, is marked read, and finds posts', async () => {
  const { page, api, events, errors } = await openPage('index.html');
  await page.getByText('The new deck oven').waitFor();
  await expect.poll(() => events).toContainEqual({ name: 'feed:onFeedRead', detail: null });
  // The app hears of it while the call is still on its way.
  const read = expect.objectContaining({ method: 'PUT', path: 'v1/newsfeed/read' });
  await expect.poll(() => api.requests).toContainEqual(read);

  await page.getByPlaceholder('Search').fill('umbrella ');
  await page.keyboard.press('Enter');
  await page.getByText('A guest left a green umbrella').waitFor();
  await page.getByRole('status').filter({ hasText: '1 result' }).waitFor({ state: 'attached' });
  expect(await page.getByText('The new deck oven').count()).toBe(0);
  // While all posts are on their way, somebody may have thought of something else to look for.
  api.conditions = ['silent@newsfeed'];
  await page.getByRole('button', { name: 'Clear' }).tap();
  await page.keyboard.type('oat milk');
  api.conditions = [];
  await page.keyboard.press('Enter');
  await page.getByText('Oat milk is back').waitFor();
  await page.getByRole('button', { name: 'Clear' }).tap();
  await page.getByText('The new deck oven').waitFor();
  expect(errors).toEqual([]);
});

test('a post opens from the list, which is in the same place when the post closes, also after news', async () => {
  const { page, api, events } = await openPage('index.html');
  const post = page.getByText('Lockers get new keys');
  await post.scrollIntoViewIfNeeded();
  // Noted at the tap itself: cards above get their height only when they come near the screen, and move the post.
  await page.evaluate(() => {
    const notePlace = ({ target }: Event) => {
      const card = (target as Element).closest('article');
      if (card) document.body.dataset.place ??= `${card.getBoundingClientRect().top}`;
    };
    document.addEventListener('click', notePlace, { capture: true });
  });
  await openPost(page, 'Lockers get new keys');

  const back = page.getByRole('button', { name: 'Back' });
  await back.waitFor();
  const opened = { view: 'post', post: expect.objectContaining({ objectId: 'post-locker-keys' }) };
  await expect.poll(() => events).toContainEqual({ name: 'feed:setView', detail: opened });

  const card = page.getByRole('article').filter({ has: post });
  async function expectPlaceAfter(news: string) {
    await page.getByText(news).waitFor({ state: 'attached' });
    const place = Number(await page.locator('body').getAttribute('data-place'));
    expect((await card.boundingBox())?.y).toBeCloseTo(place, 0);
  }
  const [newest] = api.records.posts as [StoredPost];
  api.records.posts.unshift({ ...newest, objectId: 'news', message: 'News!' });
  await back.tap();
  await expectPlaceAfter('News!');
  expect(await card.locator('header button:focus').count()).toBe(1);
  // From now on, the browser keeps the place, too. The two posts that go are longer than the one that comes.
  api.records.posts.splice(1, 2, { ...newest, objectId: 'flash', message: 'Flash!' });
  await page.evaluate(() => document.dispatchEvent(new CustomEvent('feed:loadOnePost')));
  await expectPlaceAfter('Flash!');
});

test('a video plays where it stands in the list, also in a page that has no height of its own', async () => {
  const { page } = await openPage('mobile-timesheet.html?call=newsfeedRenderFeed()');
  const post = page.getByRole('article').filter({ hasText: 'Viele Grüße' });
  await page.mouse.move(200, 400);
  await expect.poll(() => page.mouse.wheel(0, 300).then(() => post.isVisible())).toBe(true);
  const video = post.locator('video');
  await video.scrollIntoViewIfNeeded();
  const findState = () =>
    video.evaluate(({ paused, readyState }: HTMLVideoElement) => ({ paused, readyState }));
  // Paused, with its first frame on screen.
  await expect.poll(findState).toEqual({ paused: true, readyState: 4 });
  const { height = 0 } = (await video.boundingBox()) ?? {};
  await video.click({ position: { x: 30, y: height - 40 } });
  await expect.poll(findState).toMatchObject({ paused: false });
});

test('a tap on a mention shows who that is', async () => {
  const { page } = await openPage('index.html');
  await openPost(page, 'Tips are paid out weekly');
  const mention = page.getByText('@Dana Whitfield').last();
  const card = page.locator('[data-popper-placement]').getByText('Store manager @ Pier Street');
  // Tapped until it works: before the code for cards has come, a mention is plain text.
  await expect.poll(() => mention.tap().then(() => card.isVisible())).toBe(true);
});

test('an open post shows what has been edited elsewhere, as soon as the app says so or draws it again', async () => {
  const { page, api } = await openPage('index.html');
  await openPost(page, 'Lockers get new keys');
  const stored = api.records.posts.find(({ objectId }) => objectId === 'post-locker-keys') as StoredPost;
  for (const [message, call] of [
    ['Lockers get new locks', 'newsfeedForceRefresh()'],
    ['Lockers stay as they are', 'newsfeedRenderNewPost().then(newsfeedRenderFeed)'],
  ] as const) {
    stored.message = message;
    await page.evaluate(call);
    await page.getByText(message).last().waitFor();
    await page.getByRole('button', { name: 'Back' }).waitFor();
  }
});

test('the way back to the top doesn’t end where more posts arrive', async () => {
  const { page, api } = await openPage('index.html');
  const posts = page.getByRole('article');
  await expect.poll(() => posts.count()).toBe(20);
  api.conditions = ['delay:300@newsfeed'];
  await posts.nth(16).scrollIntoViewIfNeeded();
  await page.evaluate('newsfeedScrollTop()');
  await expect.poll(() => posts.count()).toBe(23);
  await expect.poll(async () => (await posts.first().boundingBox())?.y).toBeGreaterThan(0);
});

test('a worker scrolls past a failed page to the last post, likes it, and starts again at the top', async () => {
  const { page, api } = await openPage('index.html');
  const listRequests = (method: string, path: string) =>
    api.requests.filter((request) => request.method === method && request.path.endsWith(path));
  const askedPages = () => listRequests('GET', 'v1/newsfeed').map(({ query }) => query.page);
  const scrollTo = async (text: string) => {
    await page.mouse.move(200, 400);
    await expect
      .poll(() => page.mouse.wheel(0, 600).then(() => page.getByText(text).isVisible()), { timeout: 10_000 })
      .toBe(true);
  };

  await page.getByText('The new deck oven').waitFor();
  api.conditions = ['500@newsfeed'];
  await scrollTo('Something went wrong');
  expect(askedPages()).toEqual(['0', '1']);
  api.conditions = [];
  await page.mouse.wheel(0, -300);
  await scrollTo('The new rye starter');
  expect(askedPages()).toEqual(['0', '1', '1']);
  expect(await page.getByRole('article').count()).toBe(23);
  const sightings = listRequests('PUT', '/seen').map(({ path }) => path);
  expect(sightings).toEqual([...new Set(sightings)]);

  await page.getByRole('button', { name: 'Like' }).last().tap();
  await expect.poll(() => listRequests('PUT', '/react/Like').length).toBe(1);

  // Only a reload marks the feed as read once more, and not each further page.
  for (const reload of [1, 2]) {
    await page.evaluate('newsfeedForceRefresh()');
    await expect.poll(askedPages).toHaveLength(3 + reload);
    await page.getByText('The new deck oven').waitFor();
  }
  await expect.poll(() => listRequests('PUT', 'v1/newsfeed/read')).toHaveLength(2);
});

test('a refresh leaves a poll as far as somebody has answered it', async () => {
  const { page, api } = await openPage('index.html');
  const answer = page.getByRole('radio', { name: 'On a boat' });
  await page.mouse.move(200, 400);
  await expect.poll(() => page.mouse.wheel(0, 600).then(() => answer.isVisible())).toBe(true);
  await answer.check();
  api.records.posts.unshift({ ...(api.records.posts[0] as StoredPost), objectId: 'news', message: 'News!' });
  await page.evaluate('newsfeedForceRefresh()');
  await page.getByText('News!').waitFor();
  await expect.poll(() => answer.isChecked()).toBe(true);
});

test('a like stays while the code of the calls is on its way, and then the answer', async () => {
  const { page, api, events } = await openPage('index.html');
  let sendCode = () => {};
  const isLiked = new Promise<void>((resolve) => {
    sendCode = resolve;
  });
  await page.route('**/loadPosts-*', (route) => isLiked.then(() => route.continue()));
  api.conditions = ['silent@react'];
  await page.reload();
  const like = page.getByRole('button', { name: 'Like' }).first();
  await like.tap();
  events.length = 0;
  sendCode();
  // The list arrives now. The server wrote it before the like, so it must not take that back.
  const detail = expect.objectContaining({ url: expect.stringContaining('v1/newsfeed?') });
  await expect.poll(() => events).toContainEqual({ name: 'global:onApiCallEnd', detail });
  expect(await like.getAttribute('aria-pressed')).toBe('true');
});

test('a like that fails says so, also when the signal went before the code for messages came', async () => {
  const { page, api } = await openPage('index.html');
  await page.route('**/SnackbarService-*', (route) => route.abort());
  api.conditions = ['offline@react'];
  await page.reload();
  const like = page.getByRole('button', { name: 'Like' }).first();
  // The notice above the list says the same, but ends with "Refresh".
  const message = page
    .getByRole('alert')
    .filter({ hasText: /check your internet connection and try again\.$/ });
  // Each like that fails brings the message, which goes by itself.
  await expect.poll(() => like.tap().then(() => message.isVisible())).toBe(true);
  await expect.poll(() => like.getAttribute('aria-pressed')).toBe('false');
});

test('without a connection the newsfeed says so, and a refresh brings it', async () => {
  const { page, api } = await openPage('index.html?api=offline');
  await page.getByText('Please check your internet connection').waitFor();
  api.conditions = [];
  await page.getByText('Refresh').click();
  await page.getByText('The new deck oven').waitFor();

  // Waits for the last call of the first drawing: when it succeeded later, it would take the next message away.
  await expect.poll(() => api.requests.some(({ path }) => path.endsWith('/mention'))).toBe(true);

  // One refresh is enough for all that has failed, on the screen and behind the message.
  api.conditions = ['offline'];
  const message = page.getByText('Please check your internet connection');
  // Repeated until the message stays: an earlier call that succeeds late takes it away.
  await expect.poll(() => page.evaluate('newsfeedForceRefresh()').then(() => message.isVisible())).toBe(true);
  await expect.poll(() => page.getByText('Something went wrong').count()).toBe(1);
  // These calls go on failing: the first one to succeed would take the message away before "Refresh" is tapped.
  api.conditions = ['offline@mention', 'offline@seen', 'offline@newsfeed/read'];
  await page.getByText('Refresh').first().click();
  await page.getByText('The new deck oven').waitFor();
  await expect.poll(() => page.getByText('Something went wrong').count()).toBe(0);
});

test('a post that is open while the location changes leads back to the posts of the new one', async () => {
  const { page } = await openPage('index.html');
  await page.mouse.move(200, 400);
  // The post is on the second page of the list. The first one, too, must come anew.
  const post = page.getByText('The new rye starter');
  await expect.poll(() => page.mouse.wheel(0, 600).then(() => post.isVisible())).toBe(true);
  await openPost(page, 'The new rye starter');
  await page.evaluate("newsfeedChangeLocation('loc-sunset')");
  await page.getByRole('button', { name: 'Back' }).tap();
  await page.getByText('There are no posts to show.').waitFor();
});

test('when an opened post is deleted, the next one stands in its place', async () => {
  const { page } = await openPage('index.html?session=dana');
  const card = page.getByRole('article').filter({ hasText: 'Lockers get new keys' });
  await card.scrollIntoViewIfNeeded();
  const next = await card.evaluateHandle(({ parentElement }) => parentElement?.nextElementSibling as Element);
  const readTop = (element: Element) => element.getBoundingClientRect().top;
  // Read at the tap itself: posts above may still grow until then.
  const top = card.evaluate(
    (element) =>
      new Promise<number>((resolve) => {
        const note = () => resolve(element.getBoundingClientRect().top);
        element.addEventListener('click', note, { capture: true, once: true });
      }),
  );
  await openPost(page, 'Lockers get new keys');
  await page.getByRole('button', { name: 'Back' }).waitFor();
  await page.getByRole('button', { name: 'More options' }).last().tap();
  await page.getByRole('menuitem', { name: 'Delete' }).tap();
  await expect.poll(() => next.evaluate(readTop)).toBeCloseTo(await top, -1);
});
