import { Component, type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';
import { useStoreSelector } from '../../../core/store/hooks';
import { FeedView, selectFeed } from '../state/feedSlice';

interface Place {
  element: HTMLElement;
  top: number;
}

interface KeepPlaceProps {
  /** Its children are blocks of cards. */
  list: RefObject<HTMLElement | null>;
  ids: string[];
  children: ReactNode;
}

/**
 * Keeps what somebody reads where it is when posts above it come, go or change. Some browsers do so by themselves, so
 * this corrects only how far a card has really moved. To measure before the change, React needs a class.
 */
export class KeepPlace extends Component<KeepPlaceProps> {
  override getSnapshotBeforeUpdate({ ids }: KeepPlaceProps): Place[] {
    const { list } = this.props;
    return ids !== this.props.ids && list.current
      ? findSeen(list.current).flatMap(findSeen).map(notePlace)
      : [];
  }

  override componentDidUpdate(_props: KeepPlaceProps, _state: unknown, places: Place[]) {
    // The first post on the screen may be the one that has gone.
    const place = places.find(({ element }) => element.offsetHeight);
    if (place) moveTo(place);
  }

  override render() {
    return this.props.children;
  }
}

/** Shows the card that somebody has tapped where it was when the opened post closes: cards may have grown meanwhile. */
export function useReturnToCard(list: RefObject<HTMLElement | null>) {
  const isHidden = useStoreSelector((state) => selectFeed(state).view === FeedView.Post);
  const tapped = useRef<Place>(undefined);

  useLayoutEffect(() => {
    const noteCard = ({ target }: Event) => {
      const block = findAround(target, list.current);
      const card = findAround(target, block);
      tapped.current = card && notePlace(card);
    };
    list.current?.addEventListener('click', noteCard, { capture: true });
    return () => list.current?.removeEventListener('click', noteCard, { capture: true });
  }, [list]);

  useLayoutEffect(() => {
    if (!tapped.current) return;
    // A tap leaves an invisible caret in the card. In each frame, a browser searches all hidden cards for its place.
    getSelection()?.removeAllRanges();
    if (isHidden) return;
    const card = findShown(tapped.current.element);
    if (!card) return;
    moveTo({ ...tapped.current, element: card });
    // People who use a keyboard or a screen reader go on from this card, too.
    card.querySelector('button')?.focus({ preventScroll: true });
  }, [isHidden]);
}

const listParts = (parent?: Element | null) => [...(parent?.children ?? [])] as HTMLElement[];

const findAround = (target: EventTarget | null, parent?: Element | null) =>
  listParts(parent).find((child) => child.contains(target as Node));

/** The parts that are on the screen now. */
const findSeen = (parent: Element) =>
  listParts(parent).filter((part) => {
    const { top, bottom } = part.getBoundingClientRect();
    return bottom > 0 && top < innerHeight;
  });

/** The post may have been deleted while it was open. The next one then stands in its place. */
function findShown(card?: Element | null): HTMLElement | undefined {
  if (!card) return undefined;
  if ((card as HTMLElement).offsetHeight) return card as HTMLElement;
  return findShown(card.nextElementSibling ?? card.parentElement?.nextElementSibling?.firstElementChild);
}

const measureTop = (element: Element) => element.getBoundingClientRect().top;

const notePlace = (element: HTMLElement): Place => ({ element, top: measureTop(element) });

/** Scrolls so that the element has this distance from the top of the screen. */
function moveTo({ element, top }: Place) {
  const scroller = findScroller(element);
  const shift = measureTop(element) - top;
  // The list may still be scrolling, and any value that is set would stop it: so only where something has moved.
  if (scroller && shift) scroller.scrollTop += shift;
}

/** The element around it that has been scrolled. At its start there is none: new posts should show there. */
function findScroller({ parentElement }: Element): Element | null {
  if (!parentElement || parentElement.scrollTop > 0) return parentElement;
  return findScroller(parentElement);
}
