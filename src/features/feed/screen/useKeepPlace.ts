import { type RefObject, useLayoutEffect, useRef } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import { FeedView } from '../state/feedSlice';

/**
 * Keeps what somebody reads where it is: when new posts arrive above it, and while an opened post hides the list, whose
 * cards may still be growing. The children of `list` are the cards.
 */
export function useKeepPlace(list: RefObject<HTMLElement | null>, ids: string[]) {
  const isHidden = useStoreSelector(({ feed }) => feed.view === FeedView.Post);
  const firstCard = useRef<Element>(undefined);
  const tapped = useRef<{ card: Element; top: number }>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other posts are other cards.
  useLayoutEffect(() => {
    const known = firstCard.current;
    firstCard.current = list.current?.children[0];
    if (known && list.current) moveTo(known, measureTop(list.current));
  }, [list, ids]);

  useLayoutEffect(() => {
    const noteCard = ({ target }: Event) => {
      const card = [...(list.current?.children ?? [])].find((child) => child.contains(target as Node));
      tapped.current = card && { card, top: measureTop(card) };
    };
    list.current?.addEventListener('click', noteCard, { capture: true });
    return () => list.current?.removeEventListener('click', noteCard, { capture: true });
  }, [list]);

  useLayoutEffect(() => {
    if (!isHidden && tapped.current) moveTo(tapped.current.card, tapped.current.top);
  }, [isHidden]);
}

const measureTop = (element: Element) => element.getBoundingClientRect().top;

/** Scrolls so that the element has this distance from the top of the screen. */
function moveTo(element: Element, top: number) {
  const scroller = findScroller(element);
  if (scroller) scroller.scrollTop += measureTop(element) - top;
}

/** The element around it that has been scrolled. At its start there is none: new posts should show there. */
function findScroller({ parentElement }: Element): Element | null {
  if (!parentElement || parentElement.scrollTop > 0) return parentElement;
  return findScroller(parentElement);
}
