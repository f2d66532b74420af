import { afterPaint } from '../../core/platform/afterPaint';
import { isShown, rememberPlace } from './rememberPlace';

/**
 * Moves the focus on to the heading of each new page: what somebody has pressed to come there has gone with the page
 * before, and a screen reader would fall silent. A page is new when its `h1` is. Until somebody has pressed something,
 * the focus stays where the host has it. Where there is no new page, whoever walks with the keys gets their place back.
 * Returns what stops all this.
 */
export function followPages(screen: Element) {
  let isWaiting = false;
  let isInUse = false;
  let current: Element | undefined;
  const place = rememberPlace(screen);

  function follow() {
    isWaiting = false;
    const heading = findHeading(screen);
    if (!heading || heading === current) return place.restore();
    const { activeElement } = document;
    const hasFocus = activeElement !== document.body;
    // A dialog that has led here still fades. Only then is it clear who gets the focus.
    if (hasFocus && !screen.contains(activeElement)) return;
    current = heading;
    // A field that takes the focus itself keeps it.
    if (!isInUse || hasFocus) return;
    heading.tabIndex = -1;
    // It takes no keys, so no ring has to say where they go.
    heading.style.outline = 'none';
    heading.focus();
  }

  const noteUse = () => {
    isInUse = true;
  };
  screen.addEventListener('click', noteUse, { capture: true, once: true });
  const observer = new MutationObserver(() => {
    if (isWaiting) return;
    isWaiting = true;
    // Only then has the browser taken the focus from what is hidden now.
    afterPaint(follow);
  });
  // Dialogs stand beside the screen.
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ['disabled'] });
  return () => {
    observer.disconnect();
    place.forget();
  };
}

/** Not one that people have written into a post. */
function findHeading(screen: Element) {
  const headings = screen.querySelectorAll<HTMLElement>('h1:not(article h1)');
  return [...headings].find(isShown);
}
