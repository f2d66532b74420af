import { buildQuery } from '../../../core/rest/buildQuery';
import type { PageAnswer } from '../../../core/rest/recordPages';
import { findEarlyAnswer } from '../../../core/store/findEarlyAnswer';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import type { Post } from '../api/postRecords';
import { describePostsPage, POSTS_PAGE_SIZE } from '../api/postsPage';
import { readPostsPage } from '../api/readPosts';
import { selectFeed } from '../state/feedSlice';
import { addPostsPage, selectPosts } from '../state/postsSlice';

/** Puts the early answer for the first page, if it is there, into an untouched list. The list loads all the same. */
export const takeEarlyPosts = () => (dispatch: StoreDispatch, getState: () => RootState) => {
  const posts = selectPosts(getState());
  if (posts.list.length || posts.removedIds.length) return;
  const { url, params } = describePostsPage({ ...selectFeed(getState()), page: 0, size: POSTS_PAGE_SIZE });
  const answer = findEarlyAnswer<PageAnswer<Post>>(`${url}?${buildQuery(params)}`, getState().app);
  try {
    if (answer) dispatch(addPostsPage(readPostsPage(answer, 0)));
  } catch {
    // A broken answer is left to the list's own call, which reports it.
  }
};
