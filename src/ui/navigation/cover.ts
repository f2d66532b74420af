/**
 * How far the cover reaches around a tap, in pixels: far enough for a thumb that moves a little, and hardly over what
 * lies beside a small button.
 */
const REACH = 32;

interface Point {
  x: number;
  y: number;
}

let cover: HTMLElement | undefined;
let middle: Point = { x: 0, y: 0 };
let timer: ReturnType<typeof setTimeout>;

/** Covers a place until `end`, in the time of `performance.now()`: nothing below hears a tap there. */
export function coverPlace({ x, y }: Point, end: number) {
  const rest = end - performance.now();
  if (rest <= 0) return;
  cover ??= createCover();
  // The cover stays on the page, only hidden: to add it for each tap would give work to whoever watches the page for
  // changes. It is gone only when the host has emptied the page.
  if (!cover.isConnected) document.body.append(cover);
  cover.style.left = `${x - REACH}px`;
  cover.style.top = `${y - REACH}px`;
  middle = { x, y };
  cover.hidden = false;
  clearTimeout(timer);
  timer = setTimeout(() => {
    if (cover) cover.hidden = true;
  }, rest);
}

/** Finds what people see at a place. The cover is transparent, so that is what lies below it. */
export function findSeen(x: number, y: number) {
  const top = document.elementFromPoint(x, y);
  // `elementsFromPoint` takes a phone several times as long, so it is only asked where the cover lies.
  return top === cover ? document.elementsFromPoint(x, y)[1] : top;
}

/** Whether two taps are meant for the same place. */
export const isNear = (one: Point, other: Point) =>
  Math.abs(one.x - other.x) < REACH && Math.abs(one.y - other.y) < REACH;

/** Whether the browser had aimed an event at something before the cover came to lie over it. */
export const wasAimedBefore = (event: MouseEvent) =>
  cover?.hidden === false && event.target !== cover && isNear(middle, event);

function createCover() {
  const element = document.createElement('div');
  const size = `${2 * REACH}px`;
  Object.assign(element.style, { position: 'fixed', zIndex: '99999', width: size, height: size });
  // A tap on the cover must not take the focus from where it has gone.
  element.addEventListener('mousedown', (event) => event.preventDefault());
  // A dialog that has just opened would take it for a tap beside it, and close.
  for (const name of ['mousedown', 'touchstart', 'touchend', 'click']) {
    element.addEventListener(name, (event) => event.stopPropagation());
  }
  // The finger may have come to scroll what lies below. If it was a tap, the cover is back in time for the click.
  for (const name of ['touchstart', 'touchend', 'touchcancel']) {
    element.addEventListener(name, () => {
      element.style.pointerEvents = name === 'touchstart' ? 'none' : '';
    });
  }
  return element;
}
