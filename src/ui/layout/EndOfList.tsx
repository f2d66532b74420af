import styled from '@emotion/styled';
import { useEffect, useRef } from 'react';

interface EndOfListProps {
  onNear: () => void;
  /** For a list that grows at its start. */
  atStart?: boolean;
}

/**
 * Calls `onNear` when the end of the list around it comes near. Give it another `key` once the list has grown:
 * otherwise it is silent while its end stays near.
 */
export function EndOfList({ onNear, atStart }: EndOfListProps) {
  const strip = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!strip.current) return undefined;
    // A busy phone reports several sightings at once.
    const observer = new IntersectionObserver((sightings) => {
      if (sightings.some(({ isIntersecting }) => isIntersecting)) onNear();
    });
    observer.observe(strip.current);
    return () => observer.disconnect();
  }, [onNear]);
  return <Strip ref={strip} style={atStart ? { top: 0 } : { bottom: 0 }} />;
}

/** Lies over the last stretch of the list, so that any scrolling brings it into view, whatever it is that scrolls. */
const Strip = styled.div({
  position: 'absolute',
  width: 1,
  height: 500,
  maxHeight: '100%',
  visibility: 'hidden',
});
