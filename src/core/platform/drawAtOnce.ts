type Change = () => void;

let flush = (change: Change) => change();

/** What the change leads to is on screen when this returns, with its listeners. Before the first screen, it only runs. */
export const drawAtOnce = (change: Change) => flush(change);

/** React comes with the first screen: the main script doesn't wait for it. */
export function drawWith(flushSync: (change: Change) => void) {
  flush = flushSync;
}
