import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { loadAllPages, loadNextPage } from '../../../core/rest/recordPages';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import { commentsApi } from '../api/commentsApi';
import { COMMENTS_PAGE_SIZE } from '../api/commentsPage';
import { postsApi } from '../api/postsApi';
import { POSTS_PAGE_SIZE } from '../api/postsPage';
import { selectComments } from '../state/commentsSlice';
import { FeedView, failPostsPage, selectFeed } from '../state/feedSlice';
import { addPostsPage, selectPosts, setPosts, updatePost } from '../state/postsSlice';
import { keepOwnChanges } from './keepOwnChanges';

const AFRESH = { forceRefetch: true, subscribe: false };
const NO_COMMENTS = { meta: { total: 0 }, list: [] };

let attempt = 0;

/**
 * Loads the page that the feed asks for. The answer is dropped when the feed asks for another one meanwhile, and
 * while a post is open, which must not vanish under its reader: the list loads again when it comes back.
 * The `signal` gives the call up, so that the next one has the connection for itself.
 */
export const loadPosts =
  (request: number, signal?: AbortSignal) => async (dispatch: StoreDispatch, getState: () => RootState) => {
    const { page } = selectFeed(getState());
    // All changes count as newer than the first answer: it was asked for before this code had come.
    const changeCount = attempt && selectPosts(getState()).changeCount;
    const { total } = selectPosts(getState()).meta;
    const data = await loadNextPage(dispatch(prepareToAsk(signal)), page, total).catch(() => undefined);
    const feed = selectFeed(getState());
    if (signal?.aborted || feed.request !== request || feed.view === FeedView.Post) return;
    const posts = selectPosts(getState());
    dispatch(data ? addPostsPage(keepOwnChanges(data, posts, changeCount)) : failPostsPage());
  };

/** Loads all pages down to the current one again, behind their reader. Fails when a call does. */
export const refreshPosts = () => async (dispatch: StoreDispatch, getState: () => RootState) => {
  const { request, page, status } = selectFeed(getState());
  if (status === FetchingStatus.Fetching) return;
  const { changeCount } = selectPosts(getState());
  const data = await loadAllPages(dispatch(prepareToAsk()), page);
  const feed = selectFeed(getState());
  if (feed.request !== request || feed.view === FeedView.Post) return;
  dispatch(setPosts(keepOwnChanges(data, selectPosts(getState()), changeCount)));
};

/** Gives the function that asks for a page, with the search and the filter that the feed shows now. */
const prepareToAsk = (signal?: AbortSignal) => (dispatch: StoreDispatch, getState: () => RootState) => {
  const { searchText, filter } = selectFeed(getState());
  attempt += 1;
  const shown = { size: POSTS_PAGE_SIZE, searchText, filter, attempt };
  return (page: number) => {
    const call = dispatch(postsApi.endpoints.loadPostsPage.initiate({ page, ...shown }, AFRESH));
    signal?.addEventListener('abort', () => call.abort());
    return call.unwrap();
  };
};

/** Brings the open post up to date: somebody may have edited it. The list behind it does so when it comes back. */
export const loadOpenPost = () => async (dispatch: StoreDispatch, getState: () => RootState) => {
  const { currentId, meta, changeCount } = selectPosts(getState());
  const id = currentId ?? '';
  const { data } = await dispatch(postsApi.endpoints.loadPost.initiate({ id }, AFRESH));
  if (!data) return;
  const page = { meta, list: [id], entities: { [id]: data } };
  const attributes = keepOwnChanges(page, selectPosts(getState()), changeCount).entities[id];
  if (!attributes) return;
  dispatch(updatePost({ id, attributes }));
  const { meta: shown, list } = selectComments(getState()).posts[id] ?? NO_COMMENTS;
  if (attributes.commentsCount === shown.total) return;
  // As many comments as somebody has loaded, so that these stay where they are.
  const size = Math.max(list.length, COMMENTS_PAGE_SIZE);
  dispatch(commentsApi.endpoints.loadCommentsPage.initiate({ postId: id, page: 0, size }, AFRESH));
};

/** Tells the server that the viewer has looked into the feed, and the host, which then counts no new posts. */
export const reportFeedRead = () => (dispatch: StoreDispatch) => {
  dispatch(postsApi.endpoints.markFeedRead.initiate(undefined, { track: false }));
  dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onFeedRead);
};
