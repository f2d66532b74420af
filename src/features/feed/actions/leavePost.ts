import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { FeedView, setFeedView } from '../state/feedSlice';

/** Goes back to the list, unless somebody has gone on to another post. */
export const leavePost = (id: string) => (dispatch: StoreDispatch, getState: () => RootState) => {
  if (getState().posts.currentId === id) dispatch(setFeedView(FeedView.Feed));
};
