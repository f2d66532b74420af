import { runLater } from './runLater';

/** A busy phone may take longer for a frame. */
const LATEST_MS = 500;

/**
 * Runs once people see what is drawn now, so that nobody waits for it, or when they leave the page. The returned function
 * calls it off.
 */
export function afterPaint(run: () => void) {
  const frame = requestAnimationFrame(() => {
    stopWaiting();
    stopWaiting = runLater(run);
  });
  let stopWaiting = runLater(() => {
    cancelAnimationFrame(frame);
    run();
  }, LATEST_MS);
  return () => {
    cancelAnimationFrame(frame);
    stopWaiting();
  };
}
