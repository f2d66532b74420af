import { type RefObject, useLayoutEffect, useRef } from 'react';

/** Keeps what somebody reads where it is when new posts arrive above it. Not every browser does that by itself. */
export function useKeepPlace(list: RefObject<HTMLElement | null>, ids: string[]) {
  const firstId = useRef<string>(undefined);
  useLayoutEffect(() => {
    const index = ids.indexOf(firstId.current ?? '');
    firstId.current = ids[0];
    const knownCard = index > 0 && list.current?.children[index];
    const scroller = knownCard && findScroller(knownCard);
    if (!scroller || !list.current) return;
    scroller.scrollTop += knownCard.getBoundingClientRect().top - list.current.getBoundingClientRect().top;
  }, [list, ids]);
}

/** The element around it that has been scrolled. At its start, new posts should show. */
function findScroller({ parentElement }: Element): Element | null {
  if (!parentElement || parentElement.scrollTop > 0) return parentElement;
  return findScroller(parentElement);
}
