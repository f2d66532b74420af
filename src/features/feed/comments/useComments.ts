import { useCallback, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreSelector } from '../../../core/store/hooks';
import { i18n } from '../../../i18n/i18n';
import { COMMENTS_PAGE_SIZE, type CommentChoice, useLazyLoadCommentsPageQuery } from '../api/commentsApi';
import type { Post } from '../api/postRecords';

/** The comments of a post. At first there is only the one that came with it; `loadMore` brings the next page. */
export function useComments({ objectId: postId, commentsCount }: Post, choice?: CommentChoice) {
  const total = useStoreSelector(({ comments }) => comments.posts[postId]?.meta.total ?? commentsCount);
  const list = useStoreSelector(
    ({ comments: { posts, entities } }) => (posts[postId]?.list ?? []).flatMap((id) => entities[id] ?? []),
    shallowEqual,
  );
  const [load, { isFetching, isError }] = useLazyLoadCommentsPageQuery();
  const [hasEnded, setHasEnded] = useState(false);

  const { isModeration, highlightedComment } = choice ?? {};
  // Not one more than the last page: new and deleted comments move all others.
  const page = Math.floor(list.length / COMMENTS_PAGE_SIZE);
  const loadMore = useCallback(async () => {
    const { data } = await load({
      postId,
      page,
      isModeration,
      highlightedComment,
      errorMessage: i18n.t('global:unable-to-load-comments'),
      errorHandlingStrategy: ErrorHandlingStrategy.Toast,
    });
    // A count that promises more than there is must not make us ask for ever.
    if (data?.list.length === 0) setHasEnded(true);
  }, [load, postId, page, isModeration, highlightedComment]);

  return {
    list,
    hasMore: list.length < total && !hasEnded,
    isLoading: isFetching,
    hasFailed: isError,
    loadMore,
  };
}
