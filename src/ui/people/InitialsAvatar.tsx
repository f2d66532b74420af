import styled from '@emotion/styled';
import Avatar, { type AvatarProps } from '@mui/material/Avatar';
import Badge from '@mui/material/Badge';
import { useIsRTL } from '../../core/session/AppContext';
import type { tokens } from '../theme/tokens';
import { availabilityColor } from './availabilityColor';
import { avatarPicture, type Person, splitName } from './avatarPicture';

interface InitialsAvatarProps extends Omit<AvatarProps, 'src'> {
  /** The address of a picture, or the person to show. Without either, the children show, or an empty avatar. */
  src?: string | Person | null;
  /** Pixels, or a size of the theme. */
  size?: number | keyof typeof tokens.sizes.avatar;
  /** Puts a dot on it: this person is here. */
  badge?: boolean;
  /** Puts a dot on it in the colour of this code. */
  availability?: string | null;
  bgColor?: string;
}

export function InitialsAvatar({
  src,
  alt,
  size = 'regular',
  badge,
  availability,
  bgColor,
  children,
  ...props
}: InitialsAvatarProps) {
  const isRTL = useIsRTL();
  const { pictureUsed, altUsed } = avatarPicture({ src, alt, bgColor });
  const person = src && typeof src === 'object' ? src : splitName(alt);
  const initials = avatarPicture({ src: { ...person, pictureUrl: null }, bgColor });
  const avatar = (
    <Disc
      src={pictureUsed}
      alt={altUsed ?? ''}
      size={size}
      bgColor={bgColor}
      slotProps={{
        img: {
          // The initials stand behind a picture until it is there.
          style: { background: `center / cover url("${initials.pictureUsed}")` },
          onLoad: ({ currentTarget }) => {
            currentTarget.style.background = 'none';
          },
        },
      }}
      {...props}
    >
      {/* What stands here shows while there is no picture, and when it can't be loaded. */}
      {children ?? (pictureUsed && <img src={initials.pictureUsed} alt={altUsed ?? ''} width="100%" />)}
    </Disc>
  );
  if (!badge && !availability) return avatar;
  return (
    <DotBadge
      variant="dot"
      overlap="circular"
      anchorOrigin={{ vertical: 'bottom', horizontal: isRTL ? 'left' : 'right' }}
      dotColor={availability ? availabilityColor(availability) : undefined}
    >
      {avatar}
    </DotBadge>
  );
}

const Disc = styled(Avatar, { shouldForwardProp: (name) => name !== 'size' && name !== 'bgColor' })<
  Pick<InitialsAvatarProps, 'bgColor'> & Required<Pick<InitialsAvatarProps, 'size'>>
>(({ theme, size, bgColor }) => {
  const length = typeof size === 'number' ? size : theme.sizes.avatar[size];
  return {
    width: length,
    height: length,
    border: '1px solid #fff',
    background: bgColor ?? theme.colors.avatarEmpty,
    fontSize: '0.95rem',
  };
});

const DotBadge = styled(Badge, { shouldForwardProp: (name) => name !== 'dotColor' })<{ dotColor?: string }>(
  ({ theme, dotColor }) => ({
    '& .MuiBadge-badge': {
      background: dotColor ?? theme.colors.onlineBadge,
      boxShadow: `0 0 0 2px ${theme.colors.bgMain}`,
    },
  }),
);
