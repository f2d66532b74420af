import { useCallback } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import { markPostRead, markPostSeen } from '../api/postsApi';
import { PostAppearance } from './PostAppearance';

/** Counts the viewer among those who have seen or read a post. Moderators don't count. */
export function useReaderCounts(postId: string, appearance: PostAppearance) {
  const dispatch = useStoreDispatch();
  const isCounted = appearance !== PostAppearance.Moderation;
  const markSeen = useCallback(
    () => void (isCounted && dispatch(markPostSeen(postId))),
    [dispatch, postId, isCounted],
  );
  const markRead = useCallback(
    () => void (isCounted && dispatch(markPostRead(postId))),
    [dispatch, postId, isCounted],
  );
  return { markSeen, markRead };
}
