/**
 * How many controls it remembers: enough to get from a question over a menu back to what had opened that, and one more.
 * Further away, nobody knows where they are.
 */
const LONGEST_WAY_BACK = 5;

/**
 * Gives the focus back to whoever walks with the Tab key when the control that had it is gone, or was off while it sent
 * something: otherwise the next key leads to the start of the page, and a screen reader falls silent. Where they
 * haven't used another control in the part of the page that held it, that part gets the focus, with what stands there
 * now: the control before may be the one that closes the page. Whoever taps has no use for all this, and a field would
 * call up the phone's keyboard.
 */
export function rememberPlace(screen: Element) {
  let way: HTMLElement[] = [];
  let boxes: HTMLElement[] = [];
  let isWalking = false;
  const listening = new AbortController();
  const listen = <Name extends keyof DocumentEventMap>(
    name: Name,
    listener: (event: DocumentEventMap[Name]) => void,
  ) => document.addEventListener(name, listener, { capture: true, signal: listening.signal });

  listen('pointerdown', () => {
    isWalking = false;
  });
  listen('keydown', ({ key }) => {
    if (key === 'Tab') isWalking = true;
  });
  listen('focusin', ({ target }) => {
    // A heading or a dialog, whose `tabIndex` is -1, has the focus only until the next key.
    if (!(target instanceof HTMLElement) || target.tabIndex < 0) return;
    if (!screen.contains(target) && !target.closest('[role=dialog]')) return;
    way = [target, ...way.filter((one) => one !== target)].slice(0, LONGEST_WAY_BACK);
    if (screen.contains(target)) boxes = listBoxes(target, screen);
  });
  listen('focusout', ({ target, relatedTarget }) => {
    if (relatedTarget) return;
    queueMicrotask(() => {
      // A control that goes, or is turned off, has done so by now. Any other has let go of the focus on purpose.
      if (document.hasFocus() && way[0] === target && canTakeFocus(way[0])) way = boxes = [];
    });
  });

  return {
    restore() {
      const active = document.activeElement;
      if (!isWalking || !(active instanceof HTMLElement) || active.tabIndex >= 0) return;
      const isLeft = (one: HTMLElement) => active.contains(one) && isInUse(one);
      const part = boxes.find(isLeft);
      const place = way.find((one) => isLeft(one) && (part?.contains(one) ?? true)) ?? part;
      // A control that is off may soon be on again, and gets the focus then.
      if (!place || place === active || !canTakeFocus(place)) return;
      if (!way.includes(place)) {
        place.tabIndex = -1;
        place.style.outline = 'none';
      }
      place.focus();
    },
    forget: () => listening.abort(),
  };
}

function listBoxes(control: HTMLElement, screen: Element) {
  const boxes: HTMLElement[] = [];
  let box = control.parentElement;
  while (box && box !== screen) {
    boxes.push(box);
    box = box.parentElement;
  }
  return boxes;
}

/**
 * Whether people see an element. One that waits behind another page has a size, too, and to ask for that would have the
 * browser lay out all that waits: so only older web views do. `[hidden]` is asked as well, for a page that has just
 * gone behind still counts as visible for a moment.
 */
export const isShown = (element: Element) =>
  !element.closest('[hidden]') &&
  (element.checkVisibility?.({ visibilityProperty: true }) ??
    (getComputedStyle(element).visibility === 'visible' && element.getClientRects().length > 0));

/** What is `inert` shows, but nobody can do anything there. */
export const isInUse = (element: Element) => isShown(element) && !element.closest('[inert]');

export const canTakeFocus = (element: Element) => isInUse(element) && !element.matches(':disabled');
