import { HttpResponse } from 'msw';
import { expect, test } from 'vitest';
import { holdBack } from '../../../../dev/api/holdBack';
import { rest } from '../../../../dev/api/rest';
import { startStandInApi } from '../../../../dev/api/testApi';
import type { StoredComment, StoredPost } from '../../../../dev/features/feed/posts';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { createStore } from '../../../shell/store/createStore';
import { commentsApi } from '../api/commentsApi';
import { postsApi } from '../api/postsApi';
import { selectComments } from '../state/commentsSlice';
import {
  FeedView,
  increasePage,
  retryPage,
  selectFeed,
  setFeedView,
  setSearchText,
} from '../state/feedSlice';
import { selectPosts, setCurrentId, setReaction, updatePost } from '../state/postsSlice';
import { loadOpenPost, loadPosts } from './loadPosts';

/**
 * `load` reads the request number from the state when it is called, so whatever changes the page
 * or the search has to be dispatched before it.
 */
function startFeed() {
  const api = startStandInApi();
  const store = createStore({ sessionId: 'mine' });
  const load = () => store.dispatch(loadPosts(selectFeed(store.getState()).request));
  return { api, store, load, readList: () => selectPosts(store.getState()).list };
}

/**
 * Asks the API past the store: the answer shows what the server holds at that moment and leaves
 * the state alone.
 */
const fetchPage = async (query: string): Promise<{ records: StoredPost[] }> =>
  (await fetch(`/tavrin/v1/newsfeed?${query}`)).json();
const readId = ({ objectId }: StoredPost) => objectId;

test('pages join without repeating a post, however often one comes', async () => {
  const { api, store, load, readList } = startFeed();
  await load();
  // A new post pushes the last one of the first page onto the second.
  api.records.posts.unshift({ ...(api.records.posts[0] as StoredPost), objectId: 'brand-new' });
  store.dispatch(increasePage());
  await load();
  await load();
  const total = selectPosts(store.getState()).meta.total ?? 0;
  expect(readList()).toEqual([...new Set(readList())]);
  // The total takes in the new post, but that one came in front of the page that was loaded
  // before, so the list is one short.
  expect(readList()).toHaveLength(total - 1);
});

test('posts that move up as others go are not left out', async () => {
  const { api, store, load, readList } = startFeed();
  await load();
  // Twenty posts are loaded, at 0 to 19. With two gone from the front, those once at 20 and 21
  // stand at 18 and 19, and a plain second page, from 20 on, would miss them.
  api.records.posts.splice(0, 2);
  store.dispatch(increasePage());
  await load();
  expect(readList()).toEqual(
    expect.arrayContaining((await fetchPage('page=0&size=100')).records.map(readId)),
  );
});

test('an open post gets the comments that others write, and its card loses those that have gone', async () => {
  const { api, store, load } = startFeed();
  const postId = 'post-german-greeting';
  const stored = api.records.posts.find(({ objectId }) => objectId === postId) as StoredPost;
  const [first] = stored.comments as [StoredComment];
  const readComments = () => selectComments(store.getState()).posts[postId]?.list ?? [];
  await load();
  store.dispatch(setCurrentId({ id: postId }));
  stored.comments.unshift({ ...first, objectId: 'news' });
  // Taken before the viewer's own comment exists, so this answer lacks it.
  const answer = await (await fetch(`/tavrin/v1/newsfeed/${postId}/comments?page=0&size=3`)).json();
  const { held, release } = holdBack();
  api.override(rest.get('v1/newsfeed/:id/comments', () => held.then(() => HttpResponse.json(answer))));
  // This returns though the comments are held back, because `loadOpenPost` starts their call
  // without waiting for it.
  await store.dispatch(loadOpenPost());
  const mine = { postId, text: '<p>Mine</p>', mentionedUserIds: [] };
  const { data } = await store.dispatch(commentsApi.endpoints.createComment.initiate(mine));
  release();
  await expect.poll(readComments).toEqual([data?.objectId, 'news', first.objectId]);

  stored.comments = [];
  // The answer with the posts is dropped while an open post is the view, so the feed has to be
  // back first.
  store.dispatch(setFeedView(FeedView.Feed));
  await load();
  expect(readComments()).toEqual([]);
});

test('a late answer never replaces the list of a newer search', async () => {
  const { api, store, load, readList } = startFeed();
  api.conditions = ['delay:60'];
  const firstLoad = load();
  store.dispatch(setSearchText('oat milk'));
  api.conditions = [];
  await load();
  // The first load carries the request number from before the search. Its answer must have come
  // before the check, or the test would pass without trying it.
  await firstLoad;
  expect(readList()).toHaveLength(1);
});

test('an answer that the server wrote before it heard of a change does not undo that', async () => {
  const { api, store, load, readList } = startFeed();
  await load();
  const [liked = '', hidden = '', deleted = ''] = readList();
  const outdated = await fetchPage('page=0');
  api.override(rest.get('v1/newsfeed', () => HttpResponse.json(outdated)));
  api.conditions = ['delay:60@newsfeed'];
  const loading = load();
  api.conditions = [];

  // `loadPosts` runs at once up to its first wait, so it has noted the change count by now.
  // Changes from here on are newer than the outdated answer.
  store.dispatch(updatePost({ id: hidden, attributes: { hidden: true } }));
  store.dispatch(setReaction({ id: liked, reaction: true }));
  await store.dispatch(postsApi.endpoints.removePost.initiate({ id: deleted }));
  await loading;
  const { list, entities } = selectPosts(store.getState());
  expect(entities[liked]).toMatchObject({ reaction: true, reactionCount: 1 });
  expect(entities[hidden]?.hidden).toBe(true);
  expect(list).not.toContain(deleted);
});

test('a like that is still on its way stays, also in a list that is asked for meanwhile', async () => {
  const { store, load, readList } = startFeed();
  await load();
  const [id = ''] = readList();
  const findPost = () => selectPosts(store.getState()).entities[id];
  // The next load starts after this change, so the change count doesn't make the like newer than
  // the answer: `isReacting` has to keep it.
  store.dispatch(setReaction({ id, reaction: true, isOnItsWay: true }));
  await load();
  expect(findPost()).toMatchObject({ reaction: true, reactionCount: 1 });
  store.dispatch(setReaction({ id, reaction: false }));
  await load();
  expect(findPost()).toMatchObject({ reaction: false, reactionCount: 0 });
});

test('a page that fails is asked for again, and a list that only refreshes stays as it is', async () => {
  const { api, store, load, readList } = startFeed();
  await load();
  api.conditions = ['500'];
  await load();
  expect(selectFeed(store.getState()).status).toBe(FetchingStatus.Success);

  store.dispatch(increasePage());
  await load();
  expect(selectFeed(store.getState()).status).toBe(FetchingStatus.Failure);
  expect(readList()).toHaveLength(20);

  api.conditions = [];
  store.dispatch(retryPage());
  await load();
  expect(api.requests.at(-1)?.query.page).toBe('1');
  expect(readList().length).toBeGreaterThan(20);
});

// Each answer has a status of success but holds no list of records. Nothing has loaded before, so
// the failure shows in the status.
test.each([
  ['no content', () => new HttpResponse(null, { status: 204 })],
  ['null', () => HttpResponse.json(null)],
  ['an empty record', () => HttpResponse.json({})],
  ['no list of records', () => HttpResponse.json({ _metadata: { page: 0 }, records: {} })],
])('loading ends in a failure when the answer is %s', async (_, answer) => {
  const { api, store, load } = startFeed();
  api.override(rest.get('v1/newsfeed', answer));
  await load();
  expect(selectFeed(store.getState()).status).toBe(FetchingStatus.Failure);
});
