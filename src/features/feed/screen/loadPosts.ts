import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { postsApi } from '../api/postsApi';
import { POSTS_PAGE_SIZE } from '../api/postsPage';
import { FeedView, failPostsPage } from '../state/feedSlice';
import { addPostsPage } from '../state/postsSlice';
import { keepOwnChanges } from './keepOwnChanges';

/**
 * Loads the page that the feed asks for. The answer is dropped when the feed asks for another one meanwhile, and
 * while a post is open, which must not vanish under its reader: the list loads again when it comes back.
 */
export const loadPosts = (request: number) => async (dispatch: StoreDispatch, getState: () => RootState) => {
  const { page, searchText, filter } = getState().feed;
  const { changeCount } = getState().posts;
  const { data, isSuccess } = await dispatch(
    postsApi.endpoints.loadPostsPage.initiate(
      { page, size: POSTS_PAGE_SIZE, searchText, filter },
      { forceRefetch: true, subscribe: false },
    ),
  );
  const { feed, posts } = getState();
  if (feed.request !== request || feed.view === FeedView.Post) return;
  dispatch(isSuccess && data ? addPostsPage(keepOwnChanges(data, posts, changeCount)) : failPostsPage());
};
