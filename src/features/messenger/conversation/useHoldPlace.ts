import { type RefObject, useEffect } from 'react';

/**
 * Holds what somebody reads further up in a conversation while messages come in below, and while pictures in them grow.
 * `scroll` counts its place from the end, and has all messages in its first element. Most browsers do this by
 * themselves; WebKit doesn't.
 */
export function useHoldPlace(scroll: RefObject<HTMLElement | null>) {
  useEffect(() => {
    const scroller = scroll.current;
    const content = scroller?.firstElementChild;
    if (!content || CSS.supports('overflow-anchor', 'auto')) return undefined;
    let read: Element = content;
    let heightBelow = 0;
    const measureBelow = () => content.getBoundingClientRect().bottom - read.getBoundingClientRect().bottom;

    const hold = () => {
      const growth = read.isConnected ? measureBelow() - heightBelow : 0;
      // People at the end want to see what comes. To set `scrollTop` needlessly would end a push that still scrolls.
      if (Math.abs(growth) >= 1 && scroller.scrollTop < 0) scroller.scrollTop -= growth;
      const { top, height } = scroller.getBoundingClientRect();
      read = findAt(top + height / 2, content);
      heightBelow = measureBelow();
    };
    const observer = new ResizeObserver(hold);
    observer.observe(content);
    scroller.addEventListener('scroll', hold, { passive: true });
    return () => {
      observer.disconnect();
      scroller.removeEventListener('scroll', hold);
    };
  }, [scroll]);
}

/** Finds the smallest element at this height: a larger one may change below what somebody reads. */
function findAt(y: number, parent: Element): Element {
  const part = [...parent.children].findLast((child) => child.getBoundingClientRect().top < y);
  return part ? findAt(y, part) : parent;
}
