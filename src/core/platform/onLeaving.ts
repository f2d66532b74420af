/**
 * Runs when people leave the page, or at once when they have already: the app may then close it without a word. The
 * returned function calls it off.
 */
export function onLeaving(run: () => void) {
  const life = new AbortController();
  const leave = () => {
    if (!document.hidden || life.signal.aborted) return;
    life.abort();
    run();
  };
  document.addEventListener('visibilitychange', leave, { signal: life.signal });
  queueMicrotask(leave);
  return () => life.abort();
}
