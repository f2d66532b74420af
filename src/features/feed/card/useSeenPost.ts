import { type RefObject, useCallback } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useFirstSight } from '../../content/shared/useFirstSight';
import type { Post } from '../api/postRecords';
import { sendPostCall } from '../api/sendPostCall';
import { PostAppearance } from './PostAppearance';

/**
 * Counts the viewer among those who have seen a post, once any part of its card is on screen. Only in the list: who
 * opens a post has seen it there, and moderators don't count. Nobody sees a locked post.
 */
export function useSeenPost(
  card: RefObject<Element | null>,
  { objectId: id, seen }: Post,
  appearance: PostAppearance,
  isLocked: boolean,
) {
  const dispatch = useStoreDispatch();
  const countViewer = useCallback(() => dispatch(sendPostCall('seenPost', { id })), [dispatch, id]);
  const isCounted = !seen && !isLocked && appearance === PostAppearance.Multiple;
  useFirstSight(card, isCounted ? countViewer : undefined);
}
