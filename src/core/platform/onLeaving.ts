/**
 * Runs when people leave the page, or at once when they have already: the app may then close it without a word. The
 * returned function calls it off.
 */
export function onLeaving(run: () => void) {
  let isWaiting = true;
  const leave = () => {
    if (!document.hidden || !isWaiting) return;
    stopWaiting();
    run();
  };
  const stopWaiting = () => {
    isWaiting = false;
    document.removeEventListener('visibilitychange', leave);
  };
  document.addEventListener('visibilitychange', leave);
  if (document.hidden) queueMicrotask(leave);
  return stopWaiting;
}
