import { useEffect } from 'react';

/** The page moves by itself when a notice takes the place of a loader: that is nobody's wish. */
const SETTLE_MS = 200;

/** Calls back once when somebody scrolls, wherever that is. */
export function useNextScroll(isWaiting: boolean, onScroll: () => void) {
  useEffect(() => {
    if (!isWaiting) return undefined;
    const controller = new AbortController();
    const { signal } = controller;
    const timer = setTimeout(
      () => document.addEventListener('scroll', onScroll, { signal, once: true, capture: true }),
      SETTLE_MS,
    );
    return () => {
      clearTimeout(timer);
      controller.abort();
    };
  }, [isWaiting, onScroll]);
}
