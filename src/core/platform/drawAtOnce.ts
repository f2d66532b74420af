type Change = () => void;

let flush = (change: Change) => change();

/**
 * Runs a change that React draws. When this returns, what the change leads to is on screen, and listens to events. As
 * long as there is no screen, the change only runs.
 */
export const drawAtOnce = (change: Change) => flush(change);

/** Hands over React's own function for it. An import would have the main script wait for React. */
export function drawWith(flushSync: (change: Change) => void) {
  flush = flushSync;
}
