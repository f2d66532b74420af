import { onLeaving } from './onLeaving';

/** A busy phone may take longer for a frame. */
const LATEST_MS = 500;

/**
 * Runs once people see what is drawn now, so that nobody waits for it, or when they leave the page. The returned function
 * calls it off.
 */
export function afterPaint(run: () => void) {
  const runNow = () => {
    callOff();
    run();
  };
  let timer = setTimeout(runNow, LATEST_MS);
  const frame = requestAnimationFrame(() => {
    clearTimeout(timer);
    timer = setTimeout(runNow);
  });
  const stopListening = onLeaving(runNow);
  function callOff() {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
    stopListening();
  }
  return callOff;
}
