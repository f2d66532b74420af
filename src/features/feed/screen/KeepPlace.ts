import { Component, type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import { FeedView, selectFeed } from '../state/feedSlice';

interface Place {
  card: Element;
  top: number;
}

interface KeepPlaceProps {
  /** Its children are the cards. */
  list: RefObject<HTMLElement | null>;
  ids: string[];
  children: ReactNode;
}

/**
 * Keeps what somebody reads where it is when new posts arrive above it. Some browsers do so themselves, and some don't:
 * only what is left to do after them counts, so the place is measured before the change, as only a class can.
 */
export class KeepPlace extends Component<KeepPlaceProps> {
  override getSnapshotBeforeUpdate({ ids }: KeepPlaceProps): Place | null {
    const card = this.props.list.current?.firstElementChild as HTMLElement | null;
    return ids !== this.props.ids && card?.offsetHeight ? { card, top: measureTop(card) } : null;
  }

  override componentDidUpdate(_props: KeepPlaceProps, _state: unknown, place: Place | null) {
    if (place) moveTo(place);
  }

  override render() {
    return this.props.children;
  }
}

/** Keeps the list where it is while an opened post hides it: its cards may still be growing. */
export function useReturnToCard(list: RefObject<HTMLElement | null>) {
  const isHidden = useStoreSelector((state) => selectFeed(state).view === FeedView.Post);
  const tapped = useRef<Place>(undefined);

  useLayoutEffect(() => {
    const noteCard = ({ target }: Event) => {
      const card = [...(list.current?.children ?? [])].find((child) => child.contains(target as Node));
      tapped.current = card && { card, top: measureTop(card) };
    };
    list.current?.addEventListener('click', noteCard, { capture: true });
    return () => list.current?.removeEventListener('click', noteCard, { capture: true });
  }, [list]);

  useLayoutEffect(() => {
    if (!tapped.current) return;
    // Nobody sees a caret here, but a browser walks through all that is hidden around it, in each frame, to find its place.
    getSelection()?.removeAllRanges();
    if (isHidden) return;
    const card = findShown(tapped.current.card);
    if (!card) return;
    moveTo({ ...tapped.current, card });
    // Whoever has no finger on the screen goes on from here, too.
    card.querySelector('button')?.focus({ preventScroll: true });
  }, [isHidden]);
}

/** The post may have been deleted while it was open. The next one then stands in its place. */
function findShown(card: Element | null): Element | null {
  return !card || (card as HTMLElement).offsetHeight ? card : findShown(card.nextElementSibling);
}

const measureTop = (element: Element) => element.getBoundingClientRect().top;

/** Scrolls so that the card has this distance from the top of the screen. */
function moveTo({ card, top }: Place) {
  const scroller = findScroller(card);
  if (scroller) scroller.scrollTop += measureTop(card) - top;
}

/** The element around it that has been scrolled. At its start there is none: new posts should show there. */
function findScroller({ parentElement }: Element): Element | null {
  if (!parentElement || parentElement.scrollTop > 0) return parentElement;
  return findScroller(parentElement);
}
