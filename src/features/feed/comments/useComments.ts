import { useCallback, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { FetchingStatus } from '../../../core/vocabulary/FetchingStatus';
import type { CommentChoice } from '../api/commentsPage';
import type { Post } from '../api/postRecords';
import { selectComments } from '../state/commentsSlice';
import { loadMoreComments } from './loadMoreComments';

/** The comments of a post. At first there is only the one that came with it; `loadMore` brings the next ones. */
export function useComments(
  { objectId: postId, commentsCount }: Post,
  { isModeration, highlightedComment }: CommentChoice = {},
) {
  const dispatch = useStoreDispatch();
  const total = useStoreSelector((state) => selectComments(state).posts[postId]?.meta.total ?? commentsCount);
  const list = useStoreSelector((state) => {
    const { posts, entities } = selectComments(state);
    return (posts[postId]?.list ?? []).flatMap((id) => entities[id] ?? []);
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
