import { useCallback, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { CommentChoice } from '../api/commentsPage';
import type { Post, PostComment } from '../api/postRecords';
import { selectComments } from '../state/commentsSlice';
import { loadMoreComments } from './loadMoreComments';

/** The comments of a post. At first there is only the one that came with it; `loadMore` brings the next ones. */
export function useComments(
  { objectId: postId, commentsCount }: Post,
  { isModeration, highlightedComment }: CommentChoice = {},
) {
  const dispatch = useStoreDispatch();
  // One look for both: in a long list, each change in the store has hundreds of cards look.
  const [total, ...list] = useStoreSelector((state): [number, ...PostComment[]] => {
    const { posts, entities } = selectComments(state);
    const { meta, list: ids = [] } = posts[postId] ?? {};
    return [meta?.total ?? commentsCount, ...ids.flatMap((id) => entities[id] ?? [])];
  }, shallowEqual);
  const [status, setStatus] = useState(FetchingStatus.Initial);
  const loadMore = useCallback(async () => {
    setStatus(FetchingStatus.Fetching);
    const isLoaded = await dispatch(loadMoreComments(postId, { isModeration, highlightedComment }));
    setStatus(isLoaded ? FetchingStatus.Success : FetchingStatus.Failure);
  }, [dispatch, postId, isModeration, highlightedComment]);

  return {
    list,
    hasMore: list.length < total,
    isLoading: status === FetchingStatus.Fetching,
    hasFailed: status === FetchingStatus.Failure,
    loadMore,
  };
}
