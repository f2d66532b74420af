import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('the newsfeed opens, is marked read, and finds posts', async () => {
  const { page, api, events, errors } = await openPage('index.html');
  await page.getByText('The new deck oven').waitFor();
  expect(events).toContainEqual({ name: 'feed:onFeedRead', detail: null });
  expect(api.requests).toContainEqual(expect.objectContaining({ method: 'PUT', path: 'v1/newsfeed/read' }));

  await page.getByPlaceholder('Search').fill('umbrella');
  await page.keyboard.press('Enter');
  await page.getByText('A guest left a green umbrella').waitFor();
  expect(await page.getByText('The new deck oven').count()).toBe(0);
  expect(errors).toEqual([]);
});

test('a post opens from the list, which is in the same place when the post closes', async () => {
  const { page, events } = await openPage('index.html');
  const post = page.getByText('Lockers get new keys');
  await post.scrollIntoViewIfNeeded();
  const place = await post.boundingBox();
  await post.tap();

  const back = page.getByRole('button', { name: 'Back' });
  await back.waitFor();
  const opened = { view: 'post', post: expect.objectContaining({ objectId: 'post-locker-keys' }) };
  expect(events).toContainEqual({ name: 'feed:setView', detail: opened });

  await back.tap();
  await post.waitFor();
  expect(await post.boundingBox()).toEqual(place);
});

test('without a connection the newsfeed says so, and a refresh brings it', async () => {
  const { page, api } = await openPage('index.html?api=offline');
  await page.getByText('Please check your internet connection').waitFor();
  api.conditions = [];
  await page.getByText('Refresh').click();
  await page.getByText('The new deck oven').waitFor();
});
