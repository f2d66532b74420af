import { useCallback } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { Post } from '../api/postRecords';
import { markPostRead, markPostSeen } from '../api/postsApi';
import { PostAppearance } from './PostAppearance';

/** Counts the viewer among those who have seen or read a post. Moderators don't count. */
export function useReaderCounts({ objectId: id, seen }: Post, appearance: PostAppearance) {
  const dispatch = useStoreDispatch();
  const isCounted = appearance !== PostAppearance.Moderation;
  const markSeen = useCallback(() => dispatch(markPostSeen(id)), [dispatch, id]);
  return {
    /** Absent when there is nothing to wait for. */
    markSeen: isCounted && !seen ? markSeen : undefined,
    markRead: () => void (isCounted && dispatch(markPostRead(id))),
  };
}
