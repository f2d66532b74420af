/*
 * Shows a square with one of three things in it: a spinner while loading, else the picture, else a
 * building.
 */
import styled from '@emotion/styled';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';
import { BuildingIcon } from './clockIcons';

const SIZES = { small: '1rem', medium: '2rem', large: '4rem' };

interface BusinessAvatarProps {
  /** The address of a picture. */
  src?: string;
  size?: keyof typeof SIZES;
  loading?: boolean;
}

/** The picture of a location, or a building when it has none. */
export function BusinessAvatar({ src, size = 'medium', loading }: BusinessAvatarProps) {
  // An empty `src` also leads to the building, which keeps its 18 pixels in each size of the
  // frame. The picture has an empty `alt`, so screen readers pass over it.
  const content = src ? <img src={src} alt="" /> : <BuildingIcon size={18} />;
  return (
    <Frame style={{ width: SIZES[size], height: SIZES[size] }}>
      {loading ? <SizedSpinner color="secondary" size="small" /> : content}
    </Frame>
  );
}

const Frame = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  overflow: 'hidden',
  borderRadius: 6,
  background: theme.colors.bgSecondary,
  color: theme.colors.tableCell,
  '& img': { width: '100%', height: '100%', objectFit: 'cover' },
}));
