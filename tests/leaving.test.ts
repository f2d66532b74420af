import type { Locator, Page } from 'playwright';
import { expect, test } from 'vitest';
import { openPage } from './openPage';

/** Taps, and the app closes the page before a busy phone has drawn anything. */
const tapAndLeave = (control: Locator) =>
  control.evaluate((element: HTMLElement) => {
    element.click();
    location.replace('about:blank');
  });

const firstPost = (page: Page) => page.getByRole('article').filter({ hasText: 'The new deck oven' });

test.each<{ done: string; call: string; leave: (page: Page) => Promise<void> }>([
  {
    done: 'like',
    call: 'PUT v1/newsfeed/post-new-oven/react/Like',
    leave: (page) => tapAndLeave(firstPost(page).getByRole('button', { name: 'Like' })),
  },
  {
    done: 'look into a post',
    call: 'PUT v1/newsfeed/post-new-oven/read',
    leave: (page) => tapAndLeave(firstPost(page).locator('header button').first()),
  },
  {
    done: 'comment',
    call: 'POST v1/newsfeed/post-new-oven/comments',
    async leave(page) {
      await firstPost(page).getByRole('button', { name: 'Add a comment' }).tap();
      await page.getByRole('textbox', { name: 'Add a comment' }).tap();
      await page.keyboard.type('At last!');
      await tapAndLeave(page.getByRole('button', { name: 'Send' }));
    },
  },
])('a $done reaches the server when the app closes the page right after the tap', async ({ call, leave }) => {
  const { page, api } = await openPage('index.html');
  const calls = () => api.requests.map(({ method, path }) => `${method} ${path}`);
  // After this call, the code that sends the others has loaded.
  await expect.poll(calls).toContain('PUT v1/newsfeed/post-new-oven/seen');
  await leave(page);
  await expect.poll(calls).toContain(call);
});

test.each<{ change: string; host: string; call: string; last: object; findControl: (page: Page) => Locator }>(
  [
    {
      change: 'a setting',
      host: 'notifications_center.html?session=theo',
      call: 'communicationcenter',
      last: { body: { isEmailSubscribed: false } },
      findControl: (page) => page.getByLabel('Open shifts: Email'),
    },
    {
      change: 'a like',
      host: 'index.html',
      call: 'react',
      last: { method: 'DELETE' },
      findControl: (page) => firstPost(page).getByRole('button', { name: 'Like' }),
    },
  ],
)('whoever changes $change twice and leaves has the last one saved', async (row) => {
  const { page, api } = await openPage(row.host);
  const calledOff: string[] = [];
  page.on('requestfailed', (request) => calledOff.push(request.url()));
  if (row.change === 'a setting') await page.getByRole('button', { name: 'Accept' }).click();
  const control = row.findControl(page);
  await control.waitFor();
  api.conditions = [`silent@${row.call}`];
  const sent = () => api.requests.filter(({ method, path }) => method !== 'GET' && path.includes(row.call));
  await control.click();
  await expect.poll(sent).toHaveLength(1);
  // A page that closes is hidden first. Here it is only hidden: closing it would also end the calls that the test counts.
  await control.evaluate((element: HTMLElement) => {
    element.click();
    Object.defineProperty(document, 'hidden', { value: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect.poll(sent).toHaveLength(2);
  expect(sent()[1]).toMatchObject(row.last);
  // The first call is cancelled: on a slow network, it could arrive after the second and undo it.
  await expect.poll(() => calledOff.filter((url) => url.includes(row.call))).toHaveLength(1);
});
