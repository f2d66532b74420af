import { runLater } from './runLater';

/** `run` waits no longer than this for a frame: a busy phone may take its time to draw one. */
const LATEST_MS = 500;

/**
 * Calls `run` once people see what is drawn now, so that nobody waits for it, or when they leave the page before. The
 * returned function cancels that.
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
