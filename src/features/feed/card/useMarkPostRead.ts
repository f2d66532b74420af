import { type StoreDispatch, useStoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { sendPostCall } from '../api/sendPostCall';
import { selectPosts, setRead } from '../state/postsSlice';
import { PostAppearance } from './PostAppearance';

/** Gives the function that counts the viewer among the readers of a post: once, however often it is called. */
export function useMarkPostRead(id: string, appearance: PostAppearance) {
  const dispatch = useStoreDispatch();
  return () => {
    // Moderators don't count.
    if (appearance !== PostAppearance.Moderation) dispatch(readPostOnce(id));
  };
}

const readPostOnce = (id: string) => (dispatch: StoreDispatch, getState: () => RootState) => {
  if (!selectPosts(getState()).entities[id]?.read) {
    dispatch(setRead({ id }));
    dispatch(sendPostCall('markPostRead', { id }));
  }
};
