import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import { useLostPicture } from '../../loading/lostPictures';
import type { tokens } from '../theme/tokens';
import { availabilityColor } from './availabilityColor';
import { avatarPicture, type Person, splitName } from './avatarPicture';

interface InitialsAvatarProps extends Omit<ComponentProps<'div'>, 'src'> {
  /** The address of a picture, or the person to show. Without either, the children show, or an empty avatar. */
  src?: string | Person | null;
  alt?: string;
  /** Pixels, or a size of the theme. */
  size?: number | keyof typeof tokens.sizes.avatar;
  /** Puts a dot on the avatar: this person is online. */
  badge?: boolean;
  /** An availability code: puts a dot in its colour on the avatar. */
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
  const { pictureUsed, altUsed = '' } = avatarPicture({ src, alt, bgColor });
  const [isLost, noteLoss] = useLostPicture(pictureUsed);
  const person = src && typeof src === 'object' ? src : splitName(alt);
  const initials = avatarPicture({ src: { ...person, pictureUrl: null }, bgColor }).pictureUsed;
  const avatar = (
    <Disc size={size} bgColor={bgColor} {...props}>
      {pictureUsed && !isLost ? (
        <img
          src={pictureUsed}
          alt={altUsed}
          // The initials stand behind a picture until it is there.
          style={{ background: `center / cover url("${initials}")` }}
          onLoad={({ currentTarget }) => {
            currentTarget.style.background = 'none';
          }}
          onError={noteLoss}
        />
      ) : (
        (children ?? (pictureUsed ? <img src={initials} alt={altUsed} /> : <Nobody />))
      )}
    </Disc>
  );
  if (!badge && !availability) return avatar;
  return (
    <Badged>
      {avatar}
      <Dot style={{ background: availability ? availabilityColor(availability) : undefined }} />
    </Badged>
  );
}

const Nobody = () => (
  <svg viewBox="0 0 24 24" width="75%" height="75%" fill="#fff" aria-hidden>
    <path d="M12 12c2.2 0 4-1.8 4-4s-1.8-4-4-4-4 1.8-4 4 1.8 4 4 4m0 2c-2.7 0-8 1.3-8 4v2h16v-2c0-2.7-5.3-4-8-4" />
  </svg>
);

const Disc = styled('div', { shouldForwardProp: (name) => name !== 'size' && name !== 'bgColor' })<
  Pick<InitialsAvatarProps, 'bgColor'> & Required<Pick<InitialsAvatarProps, 'size'>>
>(({ theme, size, bgColor }) => {
  const length = typeof size === 'number' ? size : theme.sizes.avatar[size];
  return {
    ...theme.flexCenter,
    position: 'relative',
    flexShrink: 0,
    overflow: 'hidden',
    width: length,
    height: length,
    border: '1px solid #fff',
    borderRadius: '50%',
    background: bgColor ?? theme.colors.avatarEmpty,
    color: '#fff',
    fontFamily: theme.fontFamilies.primary,
    fontSize: '0.95rem',
    lineHeight: 1,
    userSelect: 'none',
    '& img': {
      width: '100%',
      height: '100%',
      objectFit: 'cover',
      // Hides the description, which a browser writes over the initials until the picture is there.
      color: 'transparent',
      textIndent: 10_000,
    },
  };
});

const Badged = styled.span({
  position: 'relative',
  display: 'inline-flex',
  flexShrink: 0,
  verticalAlign: 'middle',
});

const Dot = styled.span(({ theme }) => ({
  position: 'absolute',
  zIndex: 1,
  bottom: 'calc(14% - 4px)',
  insetInlineEnd: 'calc(14% - 4px)',
  width: 8,
  height: 8,
  borderRadius: 4,
  background: theme.colors.onlineBadge,
  boxShadow: `0 0 0 2px ${theme.colors.bgMain}`,
}));
