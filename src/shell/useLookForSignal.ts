import { useEffect, useEffectEvent, useRef } from 'react';
import { waitToRetry } from '../loading/waitToRetry';

const FIRST_WAIT_MS = 3000;
const LONGEST_WAIT_MS = 60_000;

/** Asks the server while the signal is gone: after longer and longer waits, and at once when there is news. */
export function useLookForSignal(isLost: boolean, ask: () => Promise<unknown>) {
  const run = useEffectEvent(ask);
  const waitMs = useRef(FIRST_WAIT_MS);
  const triedAt = useRef(0);
  useEffect(() => {
    let isNeeded = isLost;
    // Where only some calls get through, the signal is soon lost again: then the waits go on growing.
    if (Date.now() - triedAt.current > LONGEST_WAIT_MS) waitMs.current = FIRST_WAIT_MS;

    async function keepTrying() {
      while (isNeeded) {
        const isNews = await waitToRetry(waitMs.current);
        if (!isNeeded) return;
        triedAt.current = Date.now();
        // The phone says that the signal is back a second before anything gets through.
        waitMs.current = isNews ? FIRST_WAIT_MS : Math.min(2 * waitMs.current, LONGEST_WAIT_MS);
        await run().catch(() => {});
      }
    }
    keepTrying();
    return () => {
      isNeeded = false;
    };
  }, [isLost]);
}
