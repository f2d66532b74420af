/*
 * Brings together the stored comments of a post and the progress of loading them. `loadMore` has
 * the store filled, and the selectors bring the result back as `list`. The list is shared by all
 * who use the same post, but the status belongs to each use of the hook.
 */
import { useCallback, useState } from 'react';
import { useStoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { useRecord, useRecords } from '../../../core/store/useRecords';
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
  const { meta, list: ids } = useRecord(selectLists, postId) ?? NO_COMMENTS;
  const list = useRecords(selectEntities, ids);
  const [status, setStatus] = useState(FetchingStatus.Initial);
  // Callers run effects that depend on `loadMore`. It stays the same function while these four
  // values do, even if the caller passes a new choice object in each render.
  const loadMore = useCallback(async () => {
    setStatus(FetchingStatus.Fetching);
    const isLoaded = await dispatch(loadMoreComments(postId, { isModeration, highlightedComment }));
    setStatus(isLoaded ? FetchingStatus.Success : FetchingStatus.Failure);
  }, [dispatch, postId, isModeration, highlightedComment]);

  // Until the server has told a total, the post's own count decides: one comment of 4 means that
  // there are more.
  return {
    list,
    hasMore: list.length < (meta?.total ?? commentsCount),
    isLoading: status === FetchingStatus.Fetching,
    hasFailed: status === FetchingStatus.Failure,
    loadMore,
  };
}

/**
 * One object for all renders, so an unknown post doesn't get a new empty list of ids each time.
 */
const NO_COMMENTS = { meta: undefined, list: [] };

const selectLists = (state: RootState) => selectComments(state).posts;
const selectEntities = (state: RootState) => selectComments(state).entities;
