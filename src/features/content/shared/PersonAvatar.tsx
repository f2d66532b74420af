import styled from '@emotion/styled';
import { useState } from 'react';
import { avatarPicture, type Person } from '../../../ui/people/avatarPicture';

interface PersonAvatarProps {
  person?: Person;
  /** Pixels. */
  size: number;
}

/** Somebody's picture, or their initials when there is none or it can't be loaded. Screen readers pass over it. */
export function PersonAvatar({ person = {}, size }: PersonAvatarProps) {
  const [failedUrl, setFailedUrl] = useState<string | null>();
  const { pictureUrl } = person;
  const src = { ...person, pictureUrl: pictureUrl === failedUrl ? undefined : pictureUrl };
  return (
    <Disc
      src={avatarPicture({ src }).pictureUsed}
      alt=""
      loading="lazy"
      width={size}
      height={size}
      onError={() => setFailedUrl(pictureUrl)}
    />
  );
}

const Disc = styled.img(({ theme }) => ({
  flexShrink: 0,
  borderRadius: '50%',
  background: theme.colors.bgSecondary,
  objectFit: 'cover',
}));
