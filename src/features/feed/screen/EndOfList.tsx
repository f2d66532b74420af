import styled from '@emotion/styled';
import { useEffect, useRef } from 'react';

/** Calls out when the end of the list before it comes near, and again for each new end. */
export function EndOfList({ onNear }: { onNear: () => void }) {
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
  return <Strip ref={strip} />;
}

/** Lies over the last stretch of the list, whatever it is that scrolls. */
const Strip = styled.div({
  position: 'absolute',
  bottom: 0,
  width: 1,
  height: 500,
  maxHeight: '100%',
  visibility: 'hidden',
});
