import { useState } from 'react';
import { type StoreDispatch, useStoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { selectComments } from '../state/commentsSlice';
import { FeedView, selectFeed } from '../state/feedSlice';

/** Whether somebody has opened this post to write a comment, with a tap on the field in the list. */
export function useIsWriting(isAlone: boolean) {
  const dispatch = useStoreDispatch();
  const [isWriting] = useState(() => isAlone && dispatch(isWritingInPost));
  return isWriting;
}

const isWritingInPost = (_dispatch: StoreDispatch, getState: () => RootState) =>
  selectComments(getState()).isCreating && selectFeed(getState()).view === FeedView.Post;
