import { type RefObject, useEffect } from 'react';

/** Calls back once, as soon as any part of the element is on screen. Pass a stable function, or none. */
export function useFirstSight(element: RefObject<Element | null>, onSight?: () => void) {
  useEffect(() => {
    if (!element.current || !onSight) return undefined;
    const observer = new IntersectionObserver((sightings) => {
      if (!sightings.some(({ isIntersecting }) => isIntersecting)) return;
      observer.disconnect();
      onSight();
    });
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [element, onSight]);
}
