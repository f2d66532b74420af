import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { PageSection } from '../../../ui/layout/PageSection';
import type { Post } from '../api/postRecords';
import { PostCard } from './PostCard';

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
  api.conditions = ['500@react'];
  await screen.getByRole('button', { name: 'Like' }).click();
  await expect.element(screen.getByText('Something went wrong')).toBeVisible();
});
