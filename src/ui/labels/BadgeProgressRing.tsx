import styled from '@emotion/styled';
import { BadgeIcon } from '../icons/BadgeIcon';

interface BadgeProgressRingProps {
  /** The badge's own sign. */
  unicode?: string | null;
  currentScore?: number | null;
  scoreNeeded?: number | null;
  /** Pixels. */
  circleSize?: number;
  badgeSize?: number;
  /** The colour of the part that is still missing. */
  bgColor?: string;
}

/** A badge, and around it how near somebody is to earning it. Write both beside it, too, for screen readers. */
export function BadgeProgressRing({
  unicode,
  currentScore,
  scoreNeeded,
  circleSize = 50,
  badgeSize = 40,
  bgColor = 'white',
}: BadgeProgressRingProps) {
  const degrees = currentScore && scoreNeeded ? Math.round((currentScore / scoreNeeded) * 360) : 0;
  const background = `conic-gradient(#52575C ${degrees}deg, ${bgColor} 0)`;
  return (
    <Ring style={{ width: circleSize, height: circleSize, background }}>
      <Middle>
        <BadgeIcon unicode={unicode} size={badgeSize} />
      </Middle>
    </Ring>
  );
}

const Ring = styled.div({ flexShrink: 0, padding: 2, borderRadius: '50%' });

const Middle = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  height: '100%',
  borderRadius: '50%',
  background: theme.colors.bgMain,
}));
