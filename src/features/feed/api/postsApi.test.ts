/*
 * Checks when a like and the marks for read and seen show in the store, compared with the server's
 * answer. Both tests start from one stored post and read it again at each step.
 */
import { expect, test } from 'vitest';
import { startStandInApi } from '../../../../dev/api/testApi';
import { createStore } from '../../../shell/store/createStore';
import { addPostsPage } from '../state/postsSlice';
import type { Post } from './postRecords';
import { markPostRead, markPostSeen, postsApi } from './postsApi';

const id = 'post-new-oven';
/**
 * Only the fields under test are filled in; the counts are the starting points for the
 * expectations below.
 */
const post = { objectId: id, reaction: false, reactionCount: 2, readCount: 0, seenCount: 5 } as Post;

function startWithPost() {
  const api = startStandInApi();
  const store = createStore({ sessionId: 'mine' });
  const meta = { page: 0, pageCount: 1, total: 1 };
  store.dispatch(addPostsPage({ meta, list: [id], entities: { [id]: post } }));
  // `readPost` looks into the current state on every call, so it can be used before and after an
  // answer.
  return { api, store, readPost: () => store.getState().posts.entities[id] };
}

test.each([
  { answer: 'takes', conditions: [], after: { reaction: true, reactionCount: 3 } },
  { answer: 'refuses', conditions: ['500' as const], after: { reaction: false, reactionCount: 2 } },
])('a like shows at once, also when the server then $answer it', async ({ conditions, after }) => {
  const { api, store, readPost } = startWithPost();
  api.conditions = conditions;
  const liking = store.dispatch(postsApi.endpoints.setPostReaction.initiate({ id, reaction: true }));
  // Not awaited yet: 2 likes have become 3. A refusal must bring back 2.
  expect(readPost()).toMatchObject({ reaction: true, reactionCount: 3 });
  await liking;
  expect(readPost()).toMatchObject(after);
});

test('a post counts its viewer once, as a reader at once and as seen when the server knows', async () => {
  const { api, store, readPost } = startWithPost();
  // Each mark is dispatched twice, yet should count once.
  for (const mark of [markPostRead, markPostRead, markPostSeen, markPostSeen]) store.dispatch(mark(id));
  expect(readPost()).toMatchObject({ read: true, readCount: 1, seenCount: 5 });
  // The marks aren't awaited, so this polls until the seen count goes from 5 to 6.
  await expect.poll(readPost).toMatchObject({ seen: true, seenCount: 6 });
  // One request for each mark shows that the repeated ones sent nothing.
  expect(api.requests.map(({ path }) => path)).toEqual([`v1/newsfeed/${id}/read`, `v1/newsfeed/${id}/seen`]);
});
