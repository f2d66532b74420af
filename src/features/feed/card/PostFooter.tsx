/*
 * Draws the row of counts under a post: likes and comments at the start, views at the end. Likes
 * and comments each depend on a preference and on a flag of the post. Moderation sets aside the
 * preference but not the flag, so a post with `enableComments` false shows no comment count to
 * anyone.
 */
import styled from '@emotion/styled';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { CommentIcon } from '../../../ui/icons/CommentIcon';
import { EyeIcon } from '../../../ui/icons/EyeIcon';
import type { Post } from '../api/postRecords';
import { Counter } from './Counter';
import { LikeButton } from './LikeButton';
import { PostAppearance } from './PostAppearance';

interface PostFooterProps {
  post: Post;
  appearance: PostAppearance;
  /** Shows the post alone, with all its comments. */
  onOpen?: () => void;
}

/** Likes, comments and how many have seen the post. */
export function PostFooter({ post, appearance, onOpen }: PostFooterProps) {
  const { t } = useTexts('feed');
  const { hasPermission } = useAppContext();
  const { isNewsFeedReactionEnabled, isNewsFeedCommentEnabled } = useMessagingPreferences();
  // Moderators see what there is, whatever readers are offered.
  const isModeration = appearance === PostAppearance.Moderation;
  // Decides only whether the heart can be pressed. Without the permission the number still shows.
  const canReact = !isModeration && hasPermission('react.post');
  return (
    <Footer>
      {(isModeration || isNewsFeedReactionEnabled) && post.enableReactions && (
        <LikeButton post={post} canReact={canReact} />
      )}
      {(isModeration || isNewsFeedCommentEnabled) && post.enableComments && (
        <Counter icon={<CommentIcon />} label={t('comments')} count={post.commentsCount} onClick={onOpen} />
      )}
      <Views>
        <Counter icon={<EyeIcon />} label={t('seen-by')} count={post.seenCount} />
      </Views>
    </Footer>
  );
}

const Footer = styled.footer({ display: 'flex', gap: 16, marginBlock: 4 });

/**
 * The automatic margin takes up the free width, which keeps the views at the end even when they
 * are the only count.
 */
const Views = styled.div({ marginInlineStart: 'auto', textAlign: 'end' });
