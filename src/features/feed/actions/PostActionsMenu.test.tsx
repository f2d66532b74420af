/*
 * Follows a deleted post through the whole feed: taken back by tap or by key, sent when the screen
 * goes away, and refused by the server. Most tests start from deleteFirstPost, which stops at the
 * point where the post is hidden but no request has gone out. From there, each test settles the
 * deletion in its own way and counts the DELETE requests.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { type Locator, userEvent } from 'vitest/browser';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { tap } from '../../../../dev/api/tap';
import { Feed } from '../screen/Feed';
// This code loads on demand. With it here, no test has to wait for it.
import './DeletionNotice';
import '../../../ui/menus/ActionsMenuList';

const text = 'The new deck oven';

/** The feed of somebody who has just deleted the first post. */
async function deleteFirstPost() {
  const { api, screen } = await renderInApp(<Feed />, 'dana');
  const post = screen.getByRole('article').filter({ hasText: text });
  await expect.element(post).toBeInTheDocument();
  // With real timers, the time to undo would end before a slow machine has tapped.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // Registered right after the switch, so real timers come back even if a later step fails.
  onTestFinished(() => void vi.useRealTimers());
  await tap(post.getByRole('button', { name: 'More options' }));
  await tap(screen.getByRole('menuitem', { name: 'Delete' }));
  await expect.element(screen.getByRole('button', { name: 'Undo' })).toBeVisible();
  await expect.element(screen.getByText(text)).not.toBeVisible();
  const countDeletions = () => api.requests.filter(({ method }) => method === 'DELETE').length;
  // The post is only hidden so far: the request waits until the deletion is settled.
  expect(countDeletions()).toBe(0);
  return { api, screen, countDeletions };
}

function hidePage() {
  // The event alone would leave document.hidden as it is, so code that reads it would still see a
  // visible page.
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  onTestFinished(() => hidden.mockRestore());
  document.dispatchEvent(new Event('visibilitychange'));
}

test('a deletion that somebody takes back never leaves the phone', async () => {
  const { screen, countDeletions } = await deleteFirstPost();
  await tap(screen.getByRole('button', { name: 'Undo' }));
  await expect.element(screen.getByText(text)).toBeVisible();
  // Leaving would send a deletion that is still pending. After the undo it is settled, so nothing
  // may go out.
  hidePage();
  expect(countDeletions()).toBe(0);
});

test('whoever deletes a post by key takes that back with the next one', async () => {
  const { screen } = await renderInApp(<Feed />, 'dana');
  const post = screen.getByRole('article').filter({ hasText: text });
  const press = async (button: Locator) => {
    await expect.element(button).toBeInTheDocument();
    // Focus and Enter stand in for a tap, so that the focus moves as it does for somebody at a
    // keyboard.
    (button.element() as HTMLElement).focus();
    await userEvent.keyboard('{Enter}');
  };
  await press(post.getByRole('button', { name: 'More options' }));
  await press(screen.getByRole('menuitem', { name: 'Delete' }));
  // The next Enter goes to whatever has the focus, so the undo button must have it before the key
  // is pressed.
  await expect.element(screen.getByRole('button', { name: 'Undo' })).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  await expect.element(screen.getByText(text)).toBeVisible();
});

test('a post is deleted at once when the screen goes away', async () => {
  const { api, screen, countDeletions } = await deleteFirstPost();
  await screen.unmount();
  // The notice puts its deletion off to a microtask after unmounting, hence the polling.
  await expect.poll(countDeletions).toBe(1);
  const [request] = api.requests.slice(-1);
  expect(request).toMatchObject({
    path: 'v1/newsfeed/post-new-oven/delete',
    headers: { sessionid: '1'.repeat(32) },
  });
});

test('a post that the server keeps is back, with a message', async () => {
  const { api, screen, countDeletions } = await deleteFirstPost();
  // Set only now, while the request is still waiting, so that it meets the failure when hidePage
  // sends it.
  api.conditions = ['500@delete'];
  hidePage();
  await expect.element(screen.getByText(/Something went wrong/)).toBeVisible();
  await expect.element(screen.getByText(text)).toBeVisible();
  expect(countDeletions()).toBe(1);
});
