import { type RefObject, useEffect, useState } from 'react';

interface InViewOptions {
  /** How much of the element has to show, from 0 to 1. */
  threshold?: number;
  /** The element in which it has to show; the screen without one. */
  root?: Element | null;
  rootMargin?: string;
  /** Follows the element for good. Otherwise the first sight counts, and nothing after it. */
  noTriger?: boolean;
}

/** Whether the element is on screen, and whether it ever was. */
export function useInView(
  element: RefObject<Element | null>,
  { threshold = 0, root, rootMargin = '0%', noTriger = false }: InViewOptions = {},
) {
  const [isInView, setIsInView] = useState(false);
  const [wasInView, setWasInView] = useState(false);
  const isSettled = wasInView && !noTriger;
  useEffect(() => {
    if (!element.current || isSettled) return undefined;
    const observer = new IntersectionObserver(
      (sightings) => {
        const isVisible = sightings.at(-1)?.isIntersecting ?? false;
        setIsInView(isVisible);
        if (isVisible) setWasInView(true);
      },
      { threshold, root, rootMargin },
    );
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [element, isSettled, threshold, root, rootMargin]);
  return [isInView, wasInView] as const;
}
