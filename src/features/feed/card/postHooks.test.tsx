import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { expect, onTestFinished, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { startStandInApi } from '../../../../dev/api/testApi';
import { NO_PAGE } from '../../../core/rest/recordPages';
import { createStore } from '../../../shell/store/createStore';
import type { Post } from '../api/postRecords';
import { normalizePosts } from '../api/readPosts';
import { selectPosts, setPosts } from '../state/postsSlice';
import { PostAppearance } from './PostAppearance';
import { useMarkPostRead } from './useMarkPostRead';
import { useTogglePostReaction } from './useTogglePostReaction';

const id = 'post-new-oven';
/**
 * A cast, as the record has just these fields. From these counts, a like shows as 3 and a read as
 * 1.
 */
const post = { objectId: id, reaction: false, reactionCount: 2, readCount: 0 } as Post;

function startWithPost() {
  const api = startStandInApi();
  const store = createStore({ sessionId: 'mine' });
  // What followStoreLayers returns runs when the test ends, so one test's store doesn't keep
  // following into the next.
  onTestFinished(store.followStoreLayers());
  store.dispatch(setPosts({ meta: NO_PAGE, ...normalizePosts([post]) }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { api, wrapper, findPost: () => selectPosts(store.getState()).entities[id] };
}

test.each([
  { answer: 'takes', conditions: [], after: { reaction: true, reactionCount: 3 } },
  { answer: 'refuses', conditions: ['500' as const], after: { reaction: false, reactionCount: 2 } },
])('a like shows at once, also when the server then $answer it', async ({ conditions, after }) => {
  const { api, wrapper, findPost } = startWithPost();
  api.conditions = conditions;
  const { result: toggleReaction } = await renderHook(useTogglePostReaction, { wrapper });
  const liking = toggleReaction.current(id, false);
  // Looked at before the await: the 3 comes from the hook's first dispatch, not from an answer.
  expect(findPost()).toMatchObject({ reaction: true, reactionCount: 3 });
  await liking;
  expect(findPost()).toMatchObject(after);
});

test.each([
  { answer: 'takes', conditions: [], methods: ['PUT', 'DELETE'] },
  { answer: 'refuses', conditions: ['500' as const], methods: ['PUT'] },
])('a like that is taken back while the server still $answer it is none', async ({ conditions, methods }) => {
  const { api, wrapper, findPost } = startWithPost();
  api.conditions = conditions;
  const { result: toggleReaction } = await renderHook(useTogglePostReaction, { wrapper });
  const liking = toggleReaction.current(id, false);
  // Passes true, as the like already shows by now. The call isn't awaited, so it overlaps with the
  // first.
  toggleReaction.current(id, true);
  expect(findPost()).toMatchObject({ reaction: false, reactionCount: 2 });
  await liking;
  expect(findPost()).toMatchObject({ reaction: false, reactionCount: 2 });
  // A like that was stored needs a DELETE to end it. A refused one left nothing to remove, so the
  // PUT stays alone.
  expect(api.requests.map(({ method }) => method)).toEqual(methods);
});

test.each([
  { appearance: PostAppearance.Multiple, readCount: 1 },
  { appearance: PostAppearance.Moderation, readCount: 0 },
])('who reads a post twice counts $readCount times as $appearance', async ({ appearance, readCount }) => {
  const { api, wrapper, findPost } = startWithPost();
  const { result: markRead } = await renderHook(() => useMarkPostRead(id, appearance), { wrapper });
  markRead.current();
  // Finds the read mark that the first call has just set in the store, so the count stays at 1.
  markRead.current();
  expect(findPost()).toMatchObject({ readCount });
  await expect.poll(() => api.requests).toHaveLength(readCount);
});
