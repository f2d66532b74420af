import styled from '@emotion/styled';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { ChevronLeftIcon } from '../../../ui/icons/ChevronIcons';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import type { Post } from '../api/postRecords';
import { LocationPinIcon } from '../shared/LocationPinIcon';
import { FeedView, setFeedView } from '../state/feedSlice';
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
      {appearance === PostAppearance.Single && <BackButton />}
      <InitialsAvatar src={sender} size={32} aria-hidden />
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

function BackButton() {
  const { t } = useTexts('global');
  const dispatch = useStoreDispatch();
  return (
    <BackArrow aria-label={t('back')} onClick={() => dispatch(setFeedView(FeedView.Feed))}>
      <ChevronLeftIcon color="currentColor" />
    </BackArrow>
  );
}

const Header = styled.header<{ isAlone: boolean }>(({ theme, isAlone }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 10,
  minHeight: 63,
  padding: '10px 20px',
  boxShadow: isAlone ? theme.shadow.post : undefined,
}));

const BackArrow = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: 44,
  height: 44,
  marginInlineStart: -16,
  marginInlineEnd: -10,
  color: theme.colors.tavrinColor,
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
