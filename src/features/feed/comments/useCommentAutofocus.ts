import { useEffect, useState } from 'react';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { selectComments, setCommentAutofocusPost } from '../state/commentsSlice';

/** Whether a new comment field takes the focus. Only the first one does after its post was opened. */
export function useCommentAutofocus(postId: string) {
  const dispatch = useStoreDispatch();
  const isWanted = useStoreSelector((state) => selectComments(state).autofocusInputForPostId === postId);
  const [takesFocus] = useState(isWanted);
  useEffect(() => {
    if (takesFocus) dispatch(setCommentAutofocusPost(null));
  }, [takesFocus, dispatch]);
  return takesFocus;
}
