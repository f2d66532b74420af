import { afterPaint } from '../../core/platform/afterPaint';
import { TIMEOUT_MS } from '../../core/rest/apiBase';
import { coverPlace, findSeen, isNear, wasAimedBefore } from './cover';

/** Some people take so long for a double tap. */
const DOUBLE_TAP_MS = 400;
/** Nobody taps on what they have seen for less: they meant what was there before. */
const REACTION_MS = 250;

interface Tap {
  x: number;
  y: number;
  /** Until then, a second tap belongs to this one. */
  end: number;
  control: Element;
  /** What the control said of itself. */
  words: string;
}

let last: Tap | undefined;
/** What a key, or a switch that stands for one, has pressed last. */
let pressed: { control: EventTarget | null; end: number; isDone?: true } | undefined;
let isWaiting = false;

/**
 * Keeps the second half of a double tap, or an impatient one, from what comes to light under the finger: where "Back" was,
 * the page before may have "Close". What is still there, and says the same, can be tapped as fast as anybody likes. Returns
 * what ends the guard. The shell has every tap noted and guarded, so no screen has to ask for it.
 */
export function guardTaps() {
  const controller = new AbortController();
  const options = { capture: true, signal: controller.signal };
  for (const name of ['pointerdown', 'mousedown', 'click'] as const) {
    // A function of its own: the browser takes the same one twice for one, which would go with the first screen.
    window.addEventListener(name, (event) => refuseSecondTap(event), options);
  }
  // Whoever scrolls moves other things under the place themselves.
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
  // It is ticked before anybody hears of the tap, so there is no change to be seen.
  if (target.matches('[type=checkbox]')) coverTap();
  lookSoon();
}

/** Whether a key has pressed the last button, or a switch that stands for one, and no finger or mouse. */
export const isPressedByKey = () => pressed !== undefined;

function forgetTap() {
  last = undefined;
}

/** For a tap that leads away from what lies under the finger, though that may look the same for a while. */
export function coverTap() {
  if (last) coverPlace(last, last.end);
  if (pressed) pressed.isDone = true;
}

/** A busy phone hands the next tap over before it has drawn anything, and may have aimed it by then. */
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
  // No answer takes so long. What goes on changing, as the assistant's does, would be looked at for as long as it lives.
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

/** "Like" is something else once it is pressed. */
const read = ({ ariaLabel, ariaPressed, ariaExpanded, ariaChecked, ariaSelected, textContent }: Element) =>
  [ariaLabel, ariaPressed, ariaExpanded, ariaChecked, ariaSelected, textContent].join();
