/** Around a finger, in pixels: room for a thumb that moves a little, and hardly any of what lies beside a small button. */
const REACH = 32;

interface Point {
  x: number;
  y: number;
}

let cover: HTMLElement | undefined;
let middle: Point = { x: 0, y: 0 };
let timer: ReturnType<typeof setTimeout>;

/** Lies over a place, so that nothing below hears a tap there until then. */
export function coverPlace({ x, y }: Point, end: number) {
  const rest = end - performance.now();
  if (rest <= 0) return;
  cover ??= createCover();
  // It stays from then on, unless the host empties the page: whoever watches that for changes would have work with each tap.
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

/** What people see there: the cover lets everything through to the eye. */
export function findSeen(x: number, y: number) {
  const top = document.elementFromPoint(x, y);
  // To ask for all that lies there takes the phone several times as long.
  return top === cover ? document.elementsFromPoint(x, y)[1] : top;
}

/** Whether two taps are meant for the same place. */
export const isNear = (one: Point, other: Point) =>
  Math.abs(one.x - other.x) < REACH && Math.abs(one.y - other.y) < REACH;

/** Whether an event was on its way to something before the cover came to lie over that. */
export const wasAimedBefore = (event: MouseEvent) =>
  cover?.hidden === false && event.target !== cover && isNear(middle, event);

function createCover() {
  const element = document.createElement('div');
  const size = `${2 * REACH}px`;
  Object.assign(element.style, { position: 'fixed', zIndex: '99999', width: size, height: size });
  // The focus stays where it has gone.
  element.addEventListener('mousedown', (event) => event.preventDefault());
  // What has just opened would take it for a tap beside it, and close.
  for (const name of ['mousedown', 'touchstart', 'touchend', 'click']) {
    element.addEventListener(name, (event) => event.stopPropagation());
  }
  // The finger may have come to scroll what lies below. If it taps after all, the cover is back in time for that.
  for (const name of ['touchstart', 'touchend', 'touchcancel']) {
    element.addEventListener(name, () => {
      element.style.pointerEvents = name === 'touchstart' ? 'none' : '';
    });
  }
  return element;
}
