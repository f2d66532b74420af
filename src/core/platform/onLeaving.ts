/**
 * Calls `run` when people leave the page, or right away when they have left already: from then on, the app may close
 * the page without telling it. The returned function cancels that.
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
