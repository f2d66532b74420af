import { afterPaint } from '../../core/platform/afterPaint';
import { canTakeFocus, isInUse, isShown, rememberPlace } from './rememberPlace';

/**
 * Moves the focus to the heading of each new page: the button that led there has gone with the page before, and a
 * screen reader would fall silent. Returns a function that ends this.
 *
 * A page is new when its `h1` is. One that opens beside the other is a `section` of its own. A page that has waited
 * behind another one gives the focus back to what had led away from it. Until somebody has pressed something, the focus
 * stays where the host has put it. Where there is no new page, `rememberPlace` gives people who use the Tab key their
 * place back.
 */
export function followPages(screen: Element) {
  let isWaiting = false;
  let pressed: HTMLElement | null | undefined;
  let known = listHeadings(screen);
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
    // The body, or a part of the page around the heading, has the focus only for want of anything better.
    const hasFocus = !activeElement?.contains(heading);
    // The focus is in a dialog that has led here and fades away. This runs again when the dialog has gone.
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
    // The heading takes no keys, so it needs no ring to say where they go.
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
    // By then, the browser has taken the focus from what is hidden now.
    afterPaint(follow);
  });
  // The whole body, since dialogs stand beside the screen.
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ['disabled', 'inert'] });
  return () => {
    observer.disconnect();
    place.forget();
  };
}

/** The headings of pages that show. People can write headings into a post: these don't count. */
const listHeadings = (screen: Element) =>
  [...screen.querySelectorAll<HTMLElement>('h1:not(article h1)')].filter(isShown);
