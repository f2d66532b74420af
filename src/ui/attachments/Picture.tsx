/*
 * Shows an image until its address is missing or reported as lost, then swaps in a placeholder of
 * the same height.
 */
import styled from '@emotion/styled';
import type { ComponentProps } from 'react';
import { useLostPicture } from '../../loading/lostPictures';
import { Icon } from '../icons/Icon';

/** A picture that fills its place. One that can't be loaded leaves its description, or nothing when it has none. */
export function Picture({ alt, ...props }: ComponentProps<'img'>) {
  const [isLost, noteLoss] = useLostPicture(props.src);
  if (!props.src || isLost) {
    // An empty `alt` marks decoration, so nothing is left in its place.
    return alt ? (
      <Missing className={props.className}>
        <Icon size={32}>
          <path d="M4 5h16v14H4zM4 16l5-5 4 4 3-3 4 4M15.5 9h.01" />
        </Icon>
        <Description>{alt}</Description>
      </Missing>
    ) : null;
  }
  // Props come last: a caller can change `loading`, but an `onError` of its own would replace
  // `noteLoss`.
  return <Drawn alt={alt} loading="lazy" decoding="async" onError={noteLoss} {...props} />;
}

const Drawn = styled.img({ display: 'block', width: '100%', height: '100%', objectFit: 'cover' });

const Missing = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  flexDirection: 'column',
  gap: 4,
  height: '100%',
  padding: 8,
  color: theme.colors.historyRecordDescription,
  fontSize: '0.8125rem',
}));

/**
 * Breaks long file names, which have no spaces to wrap at.
 */
const Description = styled.span({ maxWidth: '100%', overflowWrap: 'anywhere' });
