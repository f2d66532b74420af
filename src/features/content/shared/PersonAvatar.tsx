import styled from '@emotion/styled';
import { useLostPicture } from '../../../loading/lostPictures';
import { avatarPicture, type Person } from '../../../ui/people/avatarPicture';

interface PersonAvatarProps {
  person?: Person;
  /** Pixels. */
  size: number;
}

/** Somebody's picture, or their initials when there is none or it can't be loaded. Screen readers pass over it. */
export function PersonAvatar({ person = {}, size }: PersonAvatarProps) {
  const { pictureUsed } = avatarPicture({ src: person });
  const [isLost, noteLoss] = useLostPicture(pictureUsed);
  const initials = isLost && avatarPicture({ src: { ...person, pictureUrl: undefined } }).pictureUsed;
  return (
    <Disc src={initials || pictureUsed} alt="" loading="lazy" width={size} height={size} onError={noteLoss} />
  );
}

const Disc = styled.img(({ theme }) => ({
  flexShrink: 0,
  borderRadius: '50%',
  background: theme.colors.bgSecondary,
  objectFit: 'cover',
}));
