/*
 * Draws what stands below the header of a post. A post with a poll shows the poll alone, without
 * counters or comments. Otherwise title, text, link preview, media and files share one column, and
 * the footer and the comments follow it. `onRead` goes to the parts where a closer look counts as
 * reading, `onOpen` to those that can lead to the post by itself.
 */
import styled from '@emotion/styled';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import { cutLabel } from '../../../ui/text/cutLabel';
import { removeTags } from '../../../ui/text/stripTags';
import { PostFiles } from '../../content/shared/media/PostFiles';
import { PostMedia } from '../../content/shared/media/PostMedia';
import { PostMessage } from '../../content/shared/message/PostMessage';
import type { Post } from '../api/postRecords';
import { CommentsList } from '../comments/CommentsList';
import { LinkPreviewCard } from './LinkPreviewCard';
import { PostAppearance } from './PostAppearance';
import { PostFooter } from './PostFooter';
import { PostPoll } from './PostPoll';

interface PostBodyProps {
  post: Post;
  /**
   * `Multiple` and `Moderation` both count as not whole for the text, the media and the poll.
   */
  appearance: PostAppearance;
  /** Called when somebody looks at more than the card shows. */
  onRead: () => void;
  /** Shows the post alone. */
  onOpen?: () => void;
}

export function PostBody({ post, appearance, onRead, onOpen }: PostBodyProps) {
  const { isNewsFeedCommentEnabled } = useMessagingPreferences();
  // The default spares `removeTags` an undefined message. A message of markup without words, which
  // is blank once trimmed, draws no text block, so it leaves no extra gap in the column.
  const { title, message = '', metadata, attachments } = post;
  const isWhole = appearance === PostAppearance.Single;
  // A poll takes the place of all else.
  if (post.poll) {
    return (
      <Poll>
        <PostPoll post={post} poll={post.poll} isAlone={isWhole} />
      </Poll>
    );
  }
  // Readers get comments only if both their preferences and the post allow them. A moderator gets
  // the list even when both flags are false.
  return (
    <>
      <Column>
        {title && <Title dir="auto">{cutLabel(title)}</Title>}
        {removeTags(message).trim() && (
          <PostMessage text={message} locale={post.locale} isWhole={isWhole} onReadMore={onRead} />
        )}
        {metadata?.url && <LinkPreviewCard preview={metadata} postTitle={title} onOpen={onRead} />}
        <PostMedia post={post} isWhole={isWhole} onRead={onRead} onOpen={onOpen} />
        <PostFiles attachments={attachments} />
      </Column>
      <PostFooter post={post} appearance={appearance} onOpen={onOpen} />
      {(appearance === PostAppearance.Moderation || (isNewsFeedCommentEnabled && post.enableComments)) && (
        <CommentsList post={post} appearance={appearance} onRead={onRead} onOpen={onOpen} />
      )}
    </>
  );
}

const Column = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  gap: 12,
  color: theme.colors.darkTitle,
  fontSize: theme.fontSize.postHeading,
}));

const Title = styled.h2({
  margin: 0,
  fontSize: '1rem',
  fontWeight: 600,
  lineHeight: 1.3,
  overflowWrap: 'anywhere',
});

const Poll = styled.div({ paddingBottom: 30 });
