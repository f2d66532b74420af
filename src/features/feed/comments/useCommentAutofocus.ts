import { useEffect, useState } from 'react';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { selectComments, setCommentAutofocusPost } from '../state/commentsSlice';

/** After this time, people have begun to read: a field that took the focus would put the keyboard over the text. */
const LATEST_MS = 1000;

/** Whether a new comment field takes the focus. Only the first one does after its post was opened, and only at once. */
export function useCommentAutofocus(postId: string) {
  const dispatch = useStoreDispatch();
  const isWanted = useStoreSelector((state) => selectComments(state).autofocusInputForPostId === postId);
  const [takesFocus, setTakesFocus] = useState(isWanted);
  useEffect(() => {
    if (!takesFocus) return undefined;
    dispatch(setCommentAutofocusPost(null));
    const timer = setTimeout(() => setTakesFocus(false), LATEST_MS);
    return () => clearTimeout(timer);
  }, [takesFocus, dispatch]);
  return takesFocus;
}
