/*
 * Tests likes with the app around them, from the button to the message or state that people see.
 * One test has the call fail, the other takes a like back before it is sent.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { PageSection } from '../../../ui/layout/PageSection';
import type { Post } from '../api/postRecords';
import { Feed } from '../screen/Feed';
import { PostCard } from './PostCard';

/**
 * Holds only what the like needs, hence the cast. Without `enableComments` no comments are drawn.
 */
const post = {
  objectId: 'post-new-oven',
  sender: { id: 'm', displayName: 'Dana' },
  createdDate: '2025-01-05T15:45:00Z',
  enableReactions: true,
  reaction: false,
  reactionCount: 3,
} as Post;

test('a refused like shows a message', async () => {
  const { api, screen } = await renderInApp(
    <PageSection consentModule={CommunicationModule.Newsfeed}>
      <PostCard post={post} />
    </PageSection>,
  );
  await expect.element(screen.getByRole('button', { name: 'Like' })).toBeVisible();
  // Set once the button shows, so that the failure meets the like and not the start of the app.
  api.conditions = ['500@react'];
  await screen.getByRole('button', { name: 'Like' }).click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
});

test('a like that is taken back within a frame never shows again', async () => {
  const { screen } = await renderInApp(<Feed />);
  const like = screen.getByRole('button', { name: 'Like' }).first();
  await expect.element(like).toHaveAttribute('aria-pressed', 'false');
  const button = like.element() as HTMLElement;
  const shown: (string | null)[] = [];
  const observer = new MutationObserver(() => shown.push(button.ariaPressed));
  observer.observe(button, { attributeFilter: ['aria-pressed'] });
  // Polling without a pause lets the second click follow as soon as the first one shows, while
  // `LikeButton` still waits for its paint.
  for (const state of ['true', 'false']) {
    button.click();
    await expect.poll(() => button.ariaPressed, { interval: 0 }).toBe(state);
  }
  // Leaves time for a late change: a like sent by mistake would add a third entry.
  await new Promise((resolve) => setTimeout(resolve, 500));
  observer.disconnect();
  expect(shown).toEqual(['true', 'false']);
});
