import styled from '@emotion/styled';
import { LocationPinIcon } from '../../../ui/icons/LocationPinIcon';
import { avatarPicture } from '../../../ui/people/avatarPicture';
import type { Post } from '../api/postRecords';
import { BACK_BUTTON_WIDTH } from './BackButton';
import { PostAppearance } from './PostAppearance';
import { PostDates } from './PostDates';

interface PostHeaderProps {
  post: Post;
  appearance: PostAppearance;
  /** Shows the post alone. */
  onOpen?: () => void;
}

/** Who wrote the post, and when. */
export function PostHeader({ post, appearance, onOpen }: PostHeaderProps) {
  const { sender, locationDisplayName } = post;
  const isModeration = appearance === PostAppearance.Moderation;
  const role = [sender.role, !isModeration && sender.homeLocation?.displayName].filter(Boolean).join(' @ ');
  return (
    <Header isAlone={appearance === PostAppearance.Single}>
      <Avatar src={avatarPicture({ src: sender }).pictureUsed} alt="" loading="lazy" />
      <Lines as={onOpen ? 'button' : 'div'} onClick={onOpen}>
        <Name>{sender.displayName}</Name>
        {role && <span>{role}</span>}
        <PostDates post={post} />
      </Lines>
      {isModeration && locationDisplayName && (
        <Location>
          <LocationPinIcon /> {locationDisplayName}
        </Location>
      )}
    </Header>
  );
}

const Header = styled.header<{ isAlone: boolean }>(({ theme, isAlone }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 10,
  minHeight: 63,
  padding: '10px 20px',
  ...(isAlone && { paddingInlineStart: BACK_BUTTON_WIDTH, boxShadow: theme.shadow.post }),
}));

const Avatar = styled.img(({ theme }) => ({
  flexShrink: 0,
  width: 32,
  height: 32,
  borderRadius: '50%',
  background: theme.colors.bgSecondary,
  objectFit: 'cover',
}));

const Lines = styled.div(({ theme }) => ({
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  minWidth: 0,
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

const Name = styled.strong(({ theme }) => ({
  color: theme.colors.darkTitle,
  fontSize: theme.fontSize.postHeading,
  fontWeight: 500,
}));

const Location = styled.span({ display: 'flex', alignItems: 'center', gap: 4, fontSize: '0.75rem' });
