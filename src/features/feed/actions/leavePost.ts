import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { FeedView, setFeedView } from '../state/feedSlice';
import { selectPosts } from '../state/postsSlice';

/** Goes back to the list, unless somebody has gone on to another post. */
export const leavePost = (id: string) => (dispatch: StoreDispatch, getState: () => RootState) => {
  if (selectPosts(getState()).currentId === id) dispatch(setFeedView(FeedView.Feed));
};
