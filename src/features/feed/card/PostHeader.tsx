/*
 * Draws the top of a post card: avatar, author, role, dates, and at the end either the menu of
 * actions or, for a moderator, the location. The block around the author also acts as the way into
 * the post. Where nothing can be opened, a tap on it marks the post as read instead.
 */
import styled from '@emotion/styled';
import { Suspense } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { LocationPinIcon } from '../../../ui/icons/LocationPinIcon';
import { cutLabel } from '../../../ui/text/cutLabel';
import { BlankLine, lateText } from '../../../ui/text/lateText';
import { PostActionsMenu } from '../actions/PostActionsMenu';
import type { Post } from '../api/postRecords';
import { BACK_BUTTON_WIDTH } from './BackButton';
import { PostAppearance } from './PostAppearance';
import { SenderAvatar } from './SenderAvatar';

interface PostHeaderProps {
  post: Post;
  appearance: PostAppearance;
  onRead: () => void;
  /** Shows the post alone. */
  onOpen?: () => void;
}

/**
 * The dates come with code that loads later. `Suspense` holds their line with a blank one, so the
 * name and the role needn't wait.
 */
const PostDates = lateText(async () => (await import('../../content/shared/PostDates')).PostDates);

/** Who wrote the post, and when. */
export function PostHeader({ post, appearance, onRead, onOpen }: PostHeaderProps) {
  const { sender, locationDisplayName } = post;
  const isModeration = appearance === PostAppearance.Moderation;
  // "Baker" and "Pier" give "Baker @ Pier". If one is missing the other stands without the sign,
  // and if both are, the empty string drops the line. Moderators see the role alone.
  const role = [sender.role, !isModeration && sender.homeLocation?.displayName].filter(Boolean).join(' @ ');
  const { isEmployeeCardEnabled } = useAppState();
  // Placed in one of two spots: beside the author block if employee cards are enabled, so that a
  // tap on it doesn't reach the block's handler, or else inside the block as part of it.
  const avatar = <SenderAvatar sender={sender} size={32} />;
  return (
    <Header isAlone={appearance === PostAppearance.Single}>
      {isEmployeeCardEnabled && avatar}
      <Author as={onOpen ? 'button' : 'div'} onClick={onOpen ?? onRead}>
        {!isEmployeeCardEnabled && avatar}
        <Lines>
          <Name>{cutLabel(sender.displayName)}</Name>
          {role && <span>{cutLabel(role)}</span>}
          <Suspense fallback={<BlankLine />}>
            <PostDates post={post} />
          </Suspense>
        </Lines>
      </Author>
      {!isModeration && (
        <Menu>
          <PostActionsMenu post={post} />
        </Menu>
      )}
      {isModeration && locationDisplayName && (
        <Location>
          <LocationPinIcon /> {locationDisplayName}
        </Location>
      )}
    </Header>
  );
}

/**
 * The start padding must come after `padding`, which would reset it. It makes room for the back
 * button, which lies over the header.
 */
const Header = styled.header<{ isAlone: boolean }>(({ theme, isAlone }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 10,
  minHeight: 63,
  padding: '10px 20px',
  ...(isAlone && { paddingInlineStart: BACK_BUTTON_WIDTH, boxShadow: theme.shadow.post }),
}));

/**
 * Drawn as a button or as a div, so the browser's look of a button is undone here to make both
 * alike.
 */
const Author = styled.div(({ theme }) => ({
  flex: 1,
  display: 'flex',
  alignItems: 'center',
  gap: 10,
  minWidth: 0,
  minHeight: 44,
  padding: 0,
  border: 0,
  background: 'transparent',
  color: theme.colors.historyRecordDescription,
  fontSize: '0.75rem',
  lineHeight: 1.35,
  overflowWrap: 'anywhere',
  textAlign: 'start',
  'button&': { cursor: 'pointer' },
}));

/**
 * A span, since a button may hold no block elements such as a div. The zero minimum width lets
 * long names break instead of widening the row.
 */
const Lines = styled.span({ flex: 1, display: 'flex', flexDirection: 'column', minWidth: 0 });

const Name = styled.strong(({ theme }) => ({
  color: theme.colors.darkTitle,
  fontSize: theme.fontSize.postHeading,
  fontWeight: 500,
}));

/** Moved outwards, so that the dots in the middle of the button end where the text below does. */
const Menu = styled.span({ display: 'flex', marginInlineEnd: -13 });

const Location = styled.span({ display: 'flex', alignItems: 'center', gap: 4, fontSize: '0.75rem' });
