/*
 * Draws one post as a card, with its header over its body, and ties together opening, seeing and
 * reading it. Both parts get the same callbacks, so a tap in either opens the post by the same
 * path: the caller hears of it at once, and the reading is marked after two paints. A locked post
 * is blurred and a reported one veiled under a notice, and neither takes input.
 */
import styled from '@emotion/styled';
import { memo, useRef } from 'react';
import { CommunicationModule } from '../../../core/messaging/consentLock';
import { useLock } from '../../../core/messaging/useLock';
import { afterPaint } from '../../../core/platform/afterPaint';
import { useTexts } from '../../../i18n/useTexts';
import type { Post } from '../api/postRecords';
import { BackButton } from './BackButton';
import { PostAppearance } from './PostAppearance';
import { PostBody } from './PostBody';
import { PostHeader } from './PostHeader';
import { ReviewNotice } from './ReviewNotice';
import { useMarkPostRead } from './useMarkPostRead';
import { useSeenPost } from './useSeenPost';

interface PostCardProps {
  post: Post;
  appearance?: PostAppearance;
  /** Shows the post alone. Pass a stable function. */
  onOpen?: (post: Post) => void;
}

/** One post. In a long list it draws again only when its own record changes. */
export const PostCard = memo(function PostCard({
  post,
  appearance = PostAppearance.Multiple,
  onOpen,
}: PostCardProps) {
  const { t } = useTexts('feed');
  const { isLocked } = useLock(CommunicationModule.Newsfeed, post);
  const isAlone = appearance === PostAppearance.Single;
  const card = useRef<HTMLElement>(null);
  useSeenPost(card, post, appearance, isLocked);
  const markRead = useMarkPostRead(post.objectId, appearance);

  function open() {
    // Hands over the post, so that one stable function can serve a whole list. A new function for
    // each card would defeat `memo`.
    onOpen?.(post);
    // Nobody sees the new count, so it waits for the opened post, and for its comments, which come a frame later.
    afterPaint(() => afterPaint(markRead));
  }
  // `onOpen` stays undefined where the caller gave none. The header then draws no button, and the
  // pictures expand in place. Passing `open` regardless would offer taps that show nothing.
  const shared = { post, appearance, onRead: markRead, onOpen: onOpen && open };

  return (
    <Frame ref={card} hidden={post.hidden} isAlone={isAlone}>
      {post.reported && (
        <Notice>
          <ReviewNotice text={t('post-under-review')} />
        </Notice>
      )}
      {isAlone && <BackButton />}
      <Card
        isAlone={isAlone}
        isLocked={isLocked}
        isReported={post.reported}
        inert={isLocked || post.reported}
      >
        <PostHeader {...shared} />
        <Body isAlone={isAlone}>
          <PostBody {...shared} />
        </Body>
      </Card>
    </Frame>
  );
});

interface LayoutProps {
  /** Fills the height it gets, and its text scrolls. */
  isAlone: boolean;
}

/**
 * When alone, the notice takes the height it needs and the card the rest. The zero minimum lets
 * the card be smaller than its content, without which the body would grow instead of scroll. The
 * rule for `hidden` is needed because `display: grid` would override the browser's own.
 */
const Frame = styled.article<LayoutProps>(({ isAlone }) => ({
  ...(isAlone
    ? {
        display: 'grid',
        gridTemplate: '"notice" auto "card" minmax(0, 1fr) / minmax(0, 1fr)',
        height: '100%',
      }
    : { marginBottom: '0.5rem' }),
  '&[hidden]': { display: 'none' },
}));

const Notice = styled.div({ padding: '8px 20px' });

/**
 * The veil only dims a reported post: it is `inert` on the element that stops taps and focus.
 */
const Card = styled.div<LayoutProps & { isLocked: boolean; isReported?: boolean }>(
  ({ theme, isAlone, isLocked, isReported }) => ({
    position: 'relative',
    borderRadius: theme.dimensions.borderRadCard,
    background: theme.colors.bgMain,
    ...(isAlone && { gridArea: 'card', display: 'flex', flexDirection: 'column' }),
    ...(isLocked && { filter: 'blur(14px)' }),
    ...(isReported && {
      '&::after': { content: '""', position: 'absolute', inset: 0, background: 'rgba(237, 241, 255, 0.5)' },
    }),
  }),
);

/**
 * Only this part scrolls when the post is alone, so the header stays in sight.
 */
const Body = styled.div<LayoutProps>(({ isAlone }) => ({
  paddingInline: 20,
  ...(isAlone && { flex: 1, paddingTop: 12, overflow: 'auto' }),
}));
