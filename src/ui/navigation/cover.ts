/** A place on the screen, in pixels. */
export interface Place {
  left: number;
  top: number;
  width: number;
  height: number;
}

let cover: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout>;

/** Lies over a place, so that nothing below hears a tap there until then. */
export function coverPlace(place: Place, end: number) {
  const rest = end - performance.now();
  if (rest <= 0) return;
  cover ??= createCover();
  for (const side of ['left', 'top', 'width', 'height'] as const) cover.style[side] = `${place[side]}px`;
  if (!cover.isConnected) document.body.append(cover);
  clearTimeout(timer);
  timer = setTimeout(() => cover?.remove(), rest);
}

/** What people see there: the cover lets everything through to the eye. */
export const findSeen = (x: number, y: number) =>
  document.elementsFromPoint(x, y).find((element) => element !== cover);

/** Whether an event was on its way to something before the cover came to lie over that. */
export const wasAimedBefore = ({ target, clientX, clientY }: MouseEvent) =>
  Boolean(cover?.isConnected) && target !== cover && document.elementFromPoint(clientX, clientY) === cover;

function createCover() {
  const element = document.createElement('div');
  Object.assign(element.style, { position: 'fixed', zIndex: '99999' });
  // The focus stays where it has gone.
  element.addEventListener('mousedown', (event) => event.preventDefault());
  // What has just opened would take it for a tap beside it, and close.
  for (const name of ['mousedown', 'touchstart', 'touchend', 'click']) {
    element.addEventListener(name, (event) => event.stopPropagation());
  }
  return element;
}
