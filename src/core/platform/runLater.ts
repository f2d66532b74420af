import { onLeaving } from './onLeaving';

/**
 * Runs after this time, and sooner when people leave the page: what they have done must not be lost with it. The returned
 * function calls it off.
 */
export function runLater(run: () => void, waitMs = 0) {
  const timer = setTimeout(() => {
    stopListening();
    run();
  }, waitMs);
  const stopListening = onLeaving(() => {
    clearTimeout(timer);
    run();
  });
  return () => {
    clearTimeout(timer);
    stopListening();
  };
}
