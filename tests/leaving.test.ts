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
  // What sends calls is there by then.
  await expect.poll(calls).toContain('PUT v1/newsfeed/post-new-oven/seen');
  await leave(page);
  await expect.poll(calls).toContain(call);
});

test('the last of two quick changes is saved when the app closes the page before the first one is', async () => {
  const { page, api } = await openPage('notifications_center.html?session=theo');
  const calledOff: unknown[] = [];
  page.on('requestfailed', (request) => calledOff.push(request.postDataJSON()));
  await page.getByRole('button', { name: 'Accept' }).click();
  const box = page.getByLabel('Open shifts: Email');
  await box.waitFor();
  api.conditions = ['silent@communicationcenter'];
  await box.click();
  const saved = () =>
    api.requests.filter(({ path }) => path === 'communicationcenter').map(({ body }) => body);
  await expect.poll(saved).toHaveLength(1);
  // A page is hidden before it closes. Closing would end all calls here.
  await box.evaluate((element: HTMLElement) => {
    element.click();
    Object.defineProperty(document, 'hidden', { value: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect.poll(saved).toMatchObject([{ isEmailSubscribed: true }, { isEmailSubscribed: false }]);
  // A slow network could bring it after the last one.
  await expect.poll(() => calledOff).toMatchObject([{ isEmailSubscribed: true }]);
});
