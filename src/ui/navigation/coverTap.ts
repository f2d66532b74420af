import { afterPaint } from '../../core/platform/afterPaint';

/** Some people take so long for a double tap. */
const DOUBLE_TAP_MS = 400;
/** Nobody taps on what they have seen for less: they meant what was there before. */
const REACTION_MS = 250;
/** Around a finger, in pixels: room for a thumb, but never over what lies beside a small button. */
const REACH = { least: 22, most: 44 };

interface Tap {
  /** Until then, a second tap belongs to this one. */
  end: number;
  left: number;
  top: number;
  width: number;
  height: number;
}

let last: Tap | undefined;
let stopWatching = () => {};

/**
 * Keeps the second half of a double tap, or an impatient one, from what comes to light under the finger: where "Back" was,
 * the page before may have "Close". What is still there, and says the same, can be tapped as fast as anybody likes. The
 * shell has every tap watched, so no screen has to ask for it.
 */
export function watchTap({ target, clientX, clientY, detail, timeStamp }: MouseEvent) {
  stopWatching();
  const isKey = detail === 0;
  if (isKey || !(target instanceof Element)) return;
  const control = target.closest('a, button, label, [tabindex]') ?? target;
  const tap = { ...measure(control, clientX, clientY), end: timeStamp + DOUBLE_TAP_MS };
  let words = read(control);

  function look() {
    const found = document.elementsFromPoint(clientX, clientY).find((element) => element !== cover);
    // A control that is off may let taps through to what it stands on.
    const isThere = !found || control.contains(found) || found.contains(control);
    if (!isThere) {
      stopWatching();
      coverPlace(tap, Math.max(tap.end, performance.now() + REACTION_MS));
    } else if (performance.now() < tap.end && words !== read(control)) {
      words = read(control);
      coverPlace(tap, tap.end);
    }
  }

  let cancelLook: (() => void) | undefined;
  function lookSoon() {
    cancelLook ??= afterPaint(() => {
      cancelLook = undefined;
      look();
    });
  }
  lookSoon();
  const observer = new MutationObserver(lookSoon);
  observer.observe(document.body, { childList: true, subtree: true });
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  // A busy phone hands the next tap over before it has drawn anything.
  window.addEventListener('pointerdown', (event) => event.timeStamp < tap.end && look(), options);
  // Whoever scrolls moves other things under the place themselves.
  for (const scroll of ['pointercancel', 'wheel']) window.addEventListener(scroll, stopWatching, options);
  last = tap;
  stopWatching = () => {
    last = undefined;
    cancelLook?.();
    observer.disconnect();
    listening.abort();
  };
}

/** For a tap that leads away from what lies under the finger, though that may look the same for a while. */
export function coverTap() {
  if (last) coverPlace(last, last.end);
}

/** What a control says of itself, whatever has the shape of one: "Like" is something else once it is pressed. */
const read = ({ ariaLabel, ariaPressed, ariaExpanded, textContent }: Element) =>
  [ariaLabel, ariaPressed, ariaExpanded, textContent].join();

function measure(control: Element, x: number, y: number) {
  const box = control.getBoundingClientRect();
  const reach = (distance: number) => Math.min(Math.max(distance, REACH.least), REACH.most);
  const left = reach(x - box.left);
  const top = reach(y - box.top);
  return {
    left: x - left,
    top: y - top,
    width: left + reach(box.right - x),
    height: top + reach(box.bottom - y),
  };
}

let cover: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout>;

function coverPlace(place: Tap, end: number) {
  const rest = end - performance.now();
  if (rest <= 0) return;
  cover ??= createCover();
  for (const side of ['left', 'top', 'width', 'height'] as const) cover.style[side] = `${place[side]}px`;
  if (!cover.isConnected) document.body.append(cover);
  clearTimeout(timer);
  timer = setTimeout(() => cover?.remove(), rest);
}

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
