/** Far enough around a finger. */
const REACH = 44;
/** Some people take so long for a double tap. */
const DOUBLE_TAP_MS = 400;

/**
 * Keeps the second half of a double tap from whatever comes to light under the finger: where "Back" was, the page before
 * may have "Close". For buttons that take away the page they stand on.
 */
export function coverTap({ clientX, clientY, detail }: { clientX: number; clientY: number; detail: number }) {
  const isKey = detail === 0;
  if (isKey) return;
  const cover = document.createElement('div');
  Object.assign(cover.style, {
    position: 'fixed',
    zIndex: '99999',
    left: `${clientX - REACH}px`,
    top: `${clientY - REACH}px`,
    width: `${2 * REACH}px`,
    height: `${2 * REACH}px`,
  });
  // The focus stays where it has gone.
  cover.addEventListener('mousedown', (event) => event.preventDefault());
  document.body.append(cover);
  setTimeout(() => cover.remove(), DOUBLE_TAP_MS);
}
