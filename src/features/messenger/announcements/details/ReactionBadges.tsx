/*
 * Draws a heart and a check mark on round discs, in two sizes that both take from `look`. Both
 * discs carry `data-badge`, by which the check mark notices a badge before it and moves under it.
 */
import styled from '@emotion/styled';
import { RoundIcon } from '../../../../ui/buttons/RoundIconButton';
import { CheckMarkIcon } from '../../../../ui/icons/CheckMarkIcon';
import { HeartIcon } from '../../../../ui/icons/HeartIcon';

interface BadgeProps {
  /** For a tab. */
  small?: boolean;
  className?: string;
}

/**
 * `className` has to be passed on, or styles put around a badge from outside would have no effect.
 */
const look = ({ small, className }: BadgeProps) => ({
  className,
  ...(small ? { size: 17, iconSize: 12 } : { size: 20, iconSize: 15 }),
});

export const LikeBadge = (props: BadgeProps) => (
  <LikeDisc {...look(props)} data-badge>
    <HeartIcon />
  </LikeDisc>
);

export const AcknowledgeBadge = (props: BadgeProps) => (
  <AcknowledgeDisc {...look(props)} data-badge>
    <CheckMarkIcon color="currentColor" strokeWidth={3} />
  </AcknowledgeDisc>
);

/**
 * Lifts the heart above the check mark, which comes later in the page and would otherwise be
 * painted over it.
 */
const LikeDisc = styled(RoundIcon)(({ theme }) => ({
  position: 'relative',
  zIndex: 1,
  background: theme.colors.tavrinCtaColor,
  color: '#fff',
}));

const AcknowledgeDisc = styled(RoundIcon)(({ theme }) => ({
  background: theme.colors.green,
  color: '#fff',
  // Half behind the badge before it.
  '[data-badge] + &': { marginInlineStart: -10 },
}));
