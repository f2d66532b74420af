import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { postsApi } from '../api/postsApi';
import { POSTS_PAGE_SIZE } from '../api/postsPage';
import { FeedView, failPostsPage, selectFeed } from '../state/feedSlice';
import { addPostsPage, selectPosts, updatePost } from '../state/postsSlice';
import { keepOwnChanges } from './keepOwnChanges';

let attempt = 0;

/**
 * Loads the page that the feed asks for. The answer is dropped when the feed asks for another one meanwhile, and
 * while a post is open, which must not vanish under its reader: the list loads again when it comes back.
 * The `signal` gives the call up, so that the next one has the connection for itself.
 */
export const loadPosts =
  (request: number, signal?: AbortSignal) => async (dispatch: StoreDispatch, getState: () => RootState) => {
    const { page, searchText, filter } = selectFeed(getState());
    // The first answer was asked for with the page, and this code comes later: somebody may have liked a post meanwhile.
    const changeCount = attempt && selectPosts(getState()).changeCount;
    attempt += 1;
    const call = dispatch(
      postsApi.endpoints.loadPostsPage.initiate(
        { page, size: POSTS_PAGE_SIZE, searchText, filter, attempt },
        { forceRefetch: true, subscribe: false },
      ),
    );
    signal?.addEventListener('abort', () => call.abort());
    const { data, isSuccess } = await call;
    const feed = selectFeed(getState());
    if (signal?.aborted || feed.request !== request || feed.view === FeedView.Post) return;
    const posts = selectPosts(getState());
    dispatch(isSuccess && data ? addPostsPage(keepOwnChanges(data, posts, changeCount)) : failPostsPage());
  };

/** Brings the open post up to date: somebody may have edited it. The list behind it does so when it comes back. */
export const loadOpenPost = () => async (dispatch: StoreDispatch, getState: () => RootState) => {
  const { currentId, meta, changeCount } = selectPosts(getState());
  const id = currentId ?? '';
  const { data } = await dispatch(
    postsApi.endpoints.loadPost.initiate({ id }, { forceRefetch: true, subscribe: false }),
  );
  if (!data) return;
  const page = { meta, list: [id], entities: { [id]: data } };
  const attributes = keepOwnChanges(page, selectPosts(getState()), changeCount).entities[id];
  if (attributes) dispatch(updatePost({ id, attributes }));
};

/** Tells the server that the viewer has looked into the feed, and then the host, which takes its count of new posts away. */
export const reportFeedRead = () => (dispatch: StoreDispatch) => {
  dispatch(postsApi.endpoints.markFeedRead.initiate(undefined, { track: false }));
  dispatchIntegrationEvent(INTEGRATION_EVENTS.feed.onFeedRead);
};
