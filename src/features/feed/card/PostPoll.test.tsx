/*
 * Submits a poll twice, with the answer to the first attempt lost on its way back. The vote must
 * count once, and the form must end up showing what was recorded.
 */
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { tap } from '../../../../dev/api/tap';
import { createPosts } from '../../../../dev/features/feed/posts';
import type { Poll } from '../../content/shared/poll/pollRecords';
import type { Post } from '../api/postRecords';
import { PostPoll } from './PostPoll';

test('a vote whose answer got lost counts once, whatever is chosen the second time', async () => {
  const post = createPosts().find(({ poll }) => poll) as unknown as Post;
  const { api, screen } = await renderInApp(<PostPoll isAlone post={post} poll={post.poll as Poll} />);
  await tap(screen.getByRole('radio', { name: 'At the pier' }));
  api.conditions = ['lost@polls'];
  await tap(screen.getByRole('button', { name: 'Submit' }));
  await expect.element(screen.getByText('Please check your internet connection')).toBeVisible();
  // Lets the second attempt get its answer.
  api.conditions = [];
  await tap(screen.getByRole('radio', { name: 'On a boat' }));
  await tap(screen.getByRole('button', { name: 'Submit' }));
  await expect.element(screen.getByText('Response sent')).toBeVisible();
  // The first choice wins: "On a boat" was submitted last, yet the form returns to the recorded
  // vote.
  await expect.element(screen.getByRole('radio', { name: 'At the pier' })).toBeChecked();
  // Looks at the records of the test API, as the form alone couldn't reveal a second vote.
  expect(api.records.pollAnswers.filter(({ pollId }) => pollId === 'poll-party')).toHaveLength(1);
});
