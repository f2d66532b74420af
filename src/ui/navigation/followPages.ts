import { afterPaint } from '../../core/platform/afterPaint';
import { canTakeFocus, isInUse, isShown, rememberPlace } from './rememberPlace';

/**
 * Moves the focus on to the heading of each new page: what somebody has pressed to come there has gone with the page
 * before, and a screen reader would fall silent. A page is new when its `h1` is. One that opens beside the other is a
 * `section` of its own. A page that has waited behind another one gives the focus back to what had led away from it. Until
 * somebody has pressed something, the focus stays where the host has it. Where there is no new page, whoever walks with the
 * keys gets their place back. Returns what stops all this.
 */
export function followPages(screen: Element) {
  let isWaiting = false;
  let pressed: HTMLElement | null | undefined;
  let known: Element[] = [];
  /** What was pressed last on each page, by its heading. */
  const ways = new WeakMap<Element, HTMLElement>();
  const place = rememberPlace(screen);

  function follow() {
    isWaiting = false;
    const focused = document.activeElement;
    // The browser takes the focus from what waits behind, or is `inert`, only a moment later.
    if (focused instanceof HTMLElement && !isInUse(focused)) focused.blur();
    const headings = listHeadings(screen);
    const [heading] = headings;
    if (!heading) return place.restore();
    const isNew = !known.includes(heading);
    const { activeElement } = document;
    // A part of the page has it only until there is something in it to go to.
    const hasFocus = !activeElement?.contains(heading);
    // A dialog that has led here still fades. Only then is it clear who gets the focus.
    if (isNew && hasFocus && !screen.contains(activeElement)) return;
    known = headings;
    if (!isNew) return place.restore();
    const isBeside =
      activeElement === pressed && heading.closest('section')?.contains(activeElement) === false;
    // A field that takes the focus itself keeps it.
    if (pressed === undefined || (hasFocus && !isBeside)) return;
    const wayHere = ways.get(heading);
    if (wayHere && canTakeFocus(wayHere)) return wayHere.focus({ preventScroll: true });
    heading.tabIndex = -1;
    // It takes no keys, so no ring has to say where they go.
    heading.style.outline = 'none';
    heading.focus();
  }

  const notePressed = ({ target }: Event) => {
    pressed = (target as Element).closest<HTMLElement>('button, a');
    if (pressed && known[0]) ways.set(known[0], pressed);
  };
  screen.addEventListener('click', notePressed, { capture: true });
  const observer = new MutationObserver(() => {
    if (isWaiting) return;
    isWaiting = true;
    // Only then has the browser taken the focus from what is hidden now.
    afterPaint(follow);
  });
  // Dialogs stand beside the screen.
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ['disabled', 'inert'] });
  return () => {
    observer.disconnect();
    place.forget();
  };
}

/** Not one that people have written into a post. */
const listHeadings = (screen: Element) =>
  [...screen.querySelectorAll<HTMLElement>('h1:not(article h1)')].filter(isShown);
