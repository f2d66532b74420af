import styled from '@emotion/styled';
import { useEffect, useRef } from 'react';
import { useIsPainted } from '../../../core/platform/useIsPainted';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ListItems } from '../../../ui/feedback/ListItems';
import { EndOfList } from '../../../ui/layout/EndOfList';
import { touchArea } from '../../../ui/theme/touchArea';
import { COMMENTS_PAGE_SIZE } from '../api/commentsPage';
import type { Post } from '../api/postRecords';
import { PostAppearance } from '../card/PostAppearance';
import { CommentItem } from './CommentItem';
import { CommentSkeleton } from './CommentSkeleton';
import { NewCommentBox } from './NewCommentBox';
import { useComments } from './useComments';
import { useIsWriting } from './useIsWriting';

interface CommentsListProps {
  post: Post;
  appearance: PostAppearance;
  /** Called when somebody looks at more than the card shows. */
  onRead: () => void;
  /** Shows the post alone, with all its comments. Without `onOpen`, this list loads them. */
  onOpen?: () => void;
}

/** What people say about a post, and a field to join in. */
export function CommentsList({ post, appearance, onRead, onOpen }: CommentsListProps) {
  const { t } = useTexts('feed');
  const { hasPermission } = useAppContext();
  const isModeration = appearance === PostAppearance.Moderation;
  const isAlone = appearance === PostAppearance.Single;
  const { objectId: postId, highlightedComment } = post;
  const comments = useComments(post, { isModeration, highlightedComment });
  const { isLoading, hasFailed, loadMore } = comments;
  // What the opened post has loaded would make its card in the list endless.
  const list = onOpen ? comments.list.slice(0, 1) : comments.list;
  const hasMore = comments.hasMore || list.length < comments.list.length;
  const canWrite = !isModeration && post.enableComments && hasPermission('send.post.comment');

  const isWriting = useIsWriting(isAlone);
  // Somebody who has opened a post to read it sees the post first, and its comments a frame later.
  const isDrawn = useIsPainted(!isAlone || isWriting);

  const hasStarted = useRef(false);
  useEffect(() => {
    if (isModeration && !hasStarted.current) loadMore();
    hasStarted.current = true;
  }, [isModeration, loadMore]);

  function showMore() {
    if (onOpen) return onOpen();
    loadMore();
    onRead();
  }

  if (!isDrawn || (!canWrite && !list.length && !isLoading)) return null;
  const missingCount = Math.min(COMMENTS_PAGE_SIZE, post.commentsCount - list.length);
  return (
    <Section aria-label={t('comments')}>
      {canWrite && <NewCommentBox postId={postId} onOpen={onOpen} isWanted={isWriting} />}
      <ListItems items={list} keyOf={({ objectId }) => objectId}>
        {(comment) => (
          <CommentItem
            comment={comment}
            postId={postId}
            appearance={appearance}
            isReportedOne={isModeration && comment.objectId === highlightedComment}
          />
        )}
      </ListItems>
      {isLoading && <CommentSkeleton count={missingCount} />}
      {hasMore && !isLoading && <MoreLink onClick={showMore}>{t('view-more-comments')}</MoreLink>}
      {/* After a failure, only a tap on the link above loads more: the end of the list would try again without end. */}
      {isAlone && hasMore && !isLoading && !hasFailed && <EndOfList onNear={loadMore} />}
    </Section>
  );
}

const Section = styled.section({
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  gap: 12,
  paddingBottom: 16,
});

const MoreLink = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  alignSelf: 'flex-start',
  color: theme.colors.commentsViewMore,
  fontSize: '0.8125rem',
  fontWeight: 500,
}));
