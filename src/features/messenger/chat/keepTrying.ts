const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 40_000;

/**
 * Calls `run` while something is left: again at once when there is less than before, and else after longer and longer
 * pauses. Gives up after the longest one.
 */
export async function keepTrying(countLeft: () => number, run: () => Promise<void>) {
  let pauseMs = 0;
  while (countLeft() && pauseMs <= LONGEST_PAUSE_MS) {
    if (pauseMs) await new Promise((resolve) => setTimeout(resolve, pauseMs));
    const before = countLeft();
    await run();
    pauseMs = countLeft() < before ? 0 : Math.max(FIRST_PAUSE_MS, pauseMs * 2);
  }
}
