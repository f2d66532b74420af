import { buildQuery } from '../../../core/rest/buildQuery';
import { findEarlyAnswer } from '../../../core/store/findEarlyAnswer';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import type { PageAnswer } from '../api/pages';
import type { Post } from '../api/postRecords';
import { postsApi, readPostsPage } from '../api/postsApi';
import { describePostsPage, POSTS_PAGE_SIZE } from '../api/postsPage';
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

/** Puts the first page into an empty list when its early answer is there. The list loads all the same. */
export const takeEarlyPosts = () => (dispatch: StoreDispatch, getState: () => RootState) => {
  const { app, feed, posts } = getState();
  if (posts.list.length) return;
  const { url, params } = describePostsPage({ ...feed, page: 0, size: POSTS_PAGE_SIZE });
  const answer = findEarlyAnswer<PageAnswer<Post>>(`${url}?${buildQuery(params)}`, app);
  try {
    if (answer) dispatch(addPostsPage(keepOwnChanges(readPostsPage(answer), posts, 0)));
  } catch {
    // The call itself tells what is wrong with its answer.
  }
};
