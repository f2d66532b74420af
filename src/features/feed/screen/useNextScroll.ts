import { useEffect } from 'react';

/** A finger or a wheel counts at the end of the page, too, where nothing moves any more. */
const SCROLL_EVENTS = ['scroll', 'wheel', 'touchmove'];

/** When a notice takes the place of a loader, the page moves by itself: that is no scroll of anybody's. */
const SETTLE_MS = 200;

/** Calls back once when somebody scrolls, wherever that is. */
export function useNextScroll(isWaiting: boolean, onScroll: () => void) {
  useEffect(() => {
    if (!isWaiting) return undefined;
    const controller = new AbortController();
    const noticeScroll = () => {
      controller.abort();
      onScroll();
    };
    const timer = setTimeout(() => {
      const options = { signal: controller.signal, capture: true, passive: true };
      for (const name of SCROLL_EVENTS) document.addEventListener(name, noticeScroll, options);
    }, SETTLE_MS);
    return () => {
      clearTimeout(timer);
      controller.abort();
    };
  }, [isWaiting, onScroll]);
}
