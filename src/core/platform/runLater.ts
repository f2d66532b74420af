import { onLeaving } from './onLeaving';

/**
 * Calls `run` after this time, or sooner when people leave the page: what they have done must not be lost with it. The
 * returned function cancels that.
 */
export function runLater(run: () => void, waitMs = 0) {
  const runNow = () => {
    callOff();
    run();
  };
  const timer = setTimeout(runNow, waitMs);
  const stopListening = onLeaving(runNow);
  function callOff() {
    clearTimeout(timer);
    stopListening();
  }
  return callOff;
}
