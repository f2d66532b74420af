import { shallowEqual } from 'react-redux';
import { useStoreSelector } from '../../../core/store/hooks';
import { type CommentChoice, useLoadCommentsPageQuery } from '../api/commentsApi';

/**
 * The comments of a post. Each higher page is loaded and joins those before it; below page 0 there is only the comment
 * that came with the post.
 */
export function useCommentsPage(postId: string, page: number, choice?: CommentChoice) {
  const { isFetching, isError, refetch } = useLoadCommentsPageQuery(
    { postId, page, ...choice },
    { skip: page < 0, refetchOnMountOrArgChange: true },
  );
  const total = useStoreSelector(({ comments }) => comments.posts[postId]?.meta.total ?? 0);
  const list = useStoreSelector(
    ({ comments: { posts, entities } }) => (posts[postId]?.list ?? []).flatMap((id) => entities[id] ?? []),
    shallowEqual,
  );
  return { list, hasMore: list.length < total, isLoading: isFetching, hasFailed: isError, reload: refetch };
}
