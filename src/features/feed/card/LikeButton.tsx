import styled from '@emotion/styled';
import { useEffect, useRef, useState } from 'react';
import { afterPaint } from '../../../core/platform/afterPaint';
import { prefersCalm } from '../../../core/platform/prefersCalm';
import { useTexts } from '../../../i18n/useTexts';
import { HeartIcon } from '../../../ui/icons/HeartIcon';
import type { Post } from '../api/postRecords';
import { Counter } from './Counter';
import { useTogglePostReaction } from './useTogglePostReaction';

interface LikeButtonProps {
  post: Post;
  /** Without it, the button is a mere count. */
  canReact: boolean;
}

export function LikeButton({ post: { objectId, reaction, reactionCount }, canReact }: LikeButtonProps) {
  const { t } = useTexts('feed');
  const toggleReaction = useTogglePostReaction();
  const [tapped, setTapped] = useState<boolean>();
  const latest = useRef(reaction);
  const isOn = tapped ?? reaction;
  const heart = useShakeOnChange(isOn);

  /** Shows the tap here first: a change of the store draws the whole card, and has hundreds of others compare. */
  async function toggle() {
    latest.current = !isOn;
    setTapped(!isOn);
    // Somebody may press a key twice within a frame: the first call of `toggle` then sends what was chosen last.
    if (tapped !== undefined) return;
    await new Promise<void>(afterPaint);
    if (latest.current !== reaction) toggleReaction(objectId, reaction);
    setTapped(undefined);
  }

  return (
    <Counter
      icon={<Heart ref={heart} isOn={isOn} />}
      label={t('like')}
      count={reactionCount + Number(isOn) - Number(reaction)}
      {...(canReact && { onClick: toggle, 'aria-pressed': isOn })}
    />
  );
}

function useShakeOnChange(value: boolean) {
  const icon = useRef<SVGSVGElement>(null);
  const shownValue = useRef(value);
  useEffect(() => {
    if (value === shownValue.current) return;
    shownValue.current = value;
    if (!prefersCalm()) icon.current?.animate(SHAKE, 500);
  }, [value]);
  return icon;
}

const SHAKE = [
  [0, 0],
  [0.15, 10],
  [0.3, -20],
  [0.45, 15],
  [0.6, -17],
  [0.75, 8],
  [0.85, -7],
  [0.92, 1],
  [1, 0],
].map(([offset, degrees]) => ({ offset, transform: `rotate(${degrees}deg)` }));

const Heart = styled(HeartIcon, { shouldForwardProp: (name) => name !== 'isOn' })<{ isOn: boolean }>(
  ({ theme, isOn }) => ({
    color: isOn ? theme.colors.tavrinColor : 'rgb(155, 155, 155)',
    fill: isOn ? 'currentColor' : 'transparent',
    transition: 'fill 0.5s',
  }),
);
