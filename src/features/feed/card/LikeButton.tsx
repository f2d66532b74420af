import styled from '@emotion/styled';
import { useEffect, useRef } from 'react';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { HeartIcon } from '../../../ui/icons/HeartIcon';
import type { Post } from '../api/postRecords';
import { postsApi } from '../api/postsApi';
import { Counter } from './Counter';

interface LikeButtonProps {
  post: Post;
  /** Otherwise it only counts. */
  canReact: boolean;
}

export function LikeButton({ post: { objectId, reaction, reactionCount }, canReact }: LikeButtonProps) {
  const { t } = useTexts('feed');
  const dispatch = useStoreDispatch();
  const isSending = useRef(false);
  const heart = useShakeOnChange(reaction);

  async function toggleLike() {
    // One at a time: of two calls on their way the server might take the later one first.
    if (isSending.current) return;
    isSending.current = true;
    const errorHandlingStrategy = ErrorHandlingStrategy.Toast;
    const change = { id: objectId, reaction: !reaction, errorHandlingStrategy };
    await dispatch(postsApi.endpoints.setPostReaction.initiate(change, { track: false }));
    isSending.current = false;
  }

  return (
    <Counter
      icon={<Heart ref={heart} isOn={reaction} />}
      label={t('like')}
      count={reactionCount}
      {...(canReact && { onClick: toggleLike, 'aria-pressed': reaction })}
    />
  );
}

function useShakeOnChange(value: boolean) {
  const icon = useRef<SVGSVGElement>(null);
  const shownValue = useRef(value);
  useEffect(() => {
    if (value === shownValue.current) return;
    shownValue.current = value;
    const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
    if (!isCalm) icon.current?.animate(SHAKE, 500);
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
