import { afterPaint } from '../../core/platform/afterPaint';
import { TIMEOUT_MS } from '../../core/rest/apiBase';
import { coverPlace, findSeen, isNear, wasAimedBefore } from './cover';

/** Some people take so long for a double tap. */
const DOUBLE_TAP_MS = 400;
/** Whoever taps on something that has been there for less can't have seen it: they meant what was there before. */
const REACTION_MS = 250;

interface Tap {
  x: number;
  y: number;
  /** Until then, a second tap belongs to this one. */
  end: number;
  control: Element;
  /** The label and the state of the control when it was tapped. */
  words: string;
}

let last: Tap | undefined;
/** What was pressed last by a key, or by a switch device as people use who can't touch a screen. */
let pressed: { control: EventTarget | null; end: number; isDone?: true } | undefined;
let isWaiting = false;

/**
 * Keeps the second half of a double tap, or an impatient one, from what comes to light under the finger: where "Back"
 * was, the page before may have "Close". What is still there, and says the same, can be tapped as fast as anybody
 * likes. Returns a function that ends the guard. The shell calls it, and notes every tap, for all screens.
 */
export function guardTaps() {
  const controller = new AbortController();
  const options = { capture: true, signal: controller.signal };
  for (const name of ['pointerdown', 'mousedown', 'click'] as const) {
    // Each screen needs a function of its own: the browser would add the same one only once, and the first screen to
    // leave would take it along.
    window.addEventListener(name, (event) => refuseSecondTap(event), options);
  }
  // Whoever scrolls has brought something else under their finger on purpose.
  for (const name of ['pointercancel', 'wheel']) window.addEventListener(name, () => forgetTap(), options);
  const observer = new MutationObserver(lookSoon);
  observer.observe(document.body, { childList: true, characterData: true, subtree: true });
  return () => {
    controller.abort();
    observer.disconnect();
    forgetTap();
  };
}

export function noteTap({ target, clientX: x, clientY: y, detail, timeStamp }: MouseEvent) {
  forgetTap();
  const end = timeStamp + DOUBLE_TAP_MS;
  pressed = detail === 0 ? { control: target, end } : undefined;
  if (pressed || !(target instanceof Element)) return;
  const control = target.closest('a, button, label, [tabindex]') ?? target;
  last = { x, y, end, control, words: read(control) };
  // A checkbox is ticked before its click is heard, so `look` would see no change.
  if (target.matches('[type=checkbox]')) coverTap();
  lookSoon();
}

/** Whether the last button was pressed by a key or a switch device, and not by a finger or a mouse. */
export const isPressedByKey = () => pressed !== undefined;

function forgetTap() {
  last = undefined;
}

/** Call it when a tap leads away from what lies under the finger, though that may look the same for a while. */
export function coverTap() {
  if (last) coverPlace(last, last.end);
  if (pressed) pressed.isDone = true;
}

/**
 * Refuses the second half of a double tap. A busy phone may hand it over before it has drawn what the first half has
 * changed, and may have aimed it before the cover lay there.
 */
function refuseSecondTap(event: MouseEvent) {
  if (last && event.timeStamp < last.end && isNear(last, event)) look();
  const isTap = event.type !== 'pointerdown' && event.detail > 0;
  if (isTap ? !wasAimedBefore(event) : !isPressedAgain(event)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

const isPressedAgain = ({ type, target, timeStamp }: MouseEvent) =>
  type === 'click' && pressed?.isDone && pressed.control === target && timeStamp < pressed.end;

function lookSoon() {
  if (isWaiting || !last) return;
  isWaiting = true;
  afterPaint(() => {
    isWaiting = false;
    look();
  });
}

/** Covers the place of the last tap when something else lies there now. */
function look() {
  if (!last) return;
  const { x, y, end, control, words } = last;
  const now = performance.now();
  // No answer to a tap takes so long, and a page that goes on changing would be looked at for as long as it lives.
  if (now > end + TIMEOUT_MS) return forgetTap();
  const seen = findSeen(x, y);
  // A control that is off may let taps through to what it stands on.
  const isThere = !seen || control.contains(seen) || seen.contains(control);
  if (!isThere) {
    forgetTap();
    coverPlace({ x, y }, Math.max(end, now + REACTION_MS));
  } else if (now < end && words !== read(control)) {
    last.words = read(control);
    coverPlace({ x, y }, end);
  }
}

/** Reads the label and the state of a control: "Like" does something else once it is pressed. */
const read = ({ ariaLabel, ariaPressed, ariaExpanded, ariaChecked, ariaSelected, textContent }: Element) =>
  [ariaLabel, ariaPressed, ariaExpanded, ariaChecked, ariaSelected, textContent].join();
