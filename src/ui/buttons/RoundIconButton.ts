import styled from '@emotion/styled';
import type { Theme } from '../theme/theme';
import { touchArea } from '../theme/touchArea';

interface RoundLook {
  /** Pixels. */
  size?: number;
  /** Pixels; without it the icon takes 70 %. */
  iconSize?: number;
}

const drawRound = ({ theme, size, iconSize = 0 }: RoundLook & { theme: Theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: size ?? theme.sizes.cta.xs,
  height: size ?? theme.sizes.cta.xs,
  padding: 0,
  border: 0,
  borderRadius: '50%',
  background: theme.colors.inputInnerButtonBg,
  '& svg': { width: iconSize || '70%', height: iconSize || '70%' },
});

const isNoLook = { shouldForwardProp: (name: string) => name !== 'size' && name !== 'iconSize' };

/** A round button with nothing but an icon: give it an `aria-label`. */
export const RoundIconButton = styled('button', isNoLook)<RoundLook>(touchArea, drawRound, {
  cursor: 'pointer',
});

/** The same look for what can't be pressed. */
export const RoundIcon = styled('span', isNoLook)<RoundLook>(drawRound);
