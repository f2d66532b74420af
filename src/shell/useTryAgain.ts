import { useEffect, useEffectEvent, useRef } from 'react';
import { whenSeen } from '../core/platform/whenSeen';

const FIRST_WAIT_MS = 3000;
const LONGEST_WAIT_MS = 60_000;

/**
 * Tries again and again while the signal is gone and somebody sees the page, and at once when there is news: the phone says
 * that the signal is back, or somebody looks at the page again. News alone isn't enough. A phone says so a second before
 * anything gets through, and says nothing when it wakes up.
 */
export function useTryAgain(isLost: boolean, tryAgain: (isNews: boolean) => Promise<unknown>) {
  const run = useEffectEvent(tryAgain);
  const waitMs = useRef(FIRST_WAIT_MS);
  const triedAt = useRef(0);
  useEffect(() => {
    if (!isLost) return undefined;
    // Where only some calls get through, the signal is soon lost again: then the waits go on growing.
    if (Date.now() - triedAt.current > LONGEST_WAIT_MS) waitMs.current = FIRST_WAIT_MS;
    let endWait = (_isNews: boolean) => {};
    const life = new AbortController();
    const { signal } = life;
    const hear = () => {
      waitMs.current = FIRST_WAIT_MS;
      endWait(true);
    };
    addEventListener('online', hear, { signal });
    document.addEventListener('visibilitychange', hear, { signal });

    async function keepTrying() {
      while (!signal.aborted) {
        const isNews = await new Promise<boolean>((resolve) => {
          endWait = resolve;
          setTimeout(resolve, waitMs.current, false);
        });
        await whenSeen();
        if (signal.aborted) return;
        triedAt.current = Date.now();
        if (!isNews) waitMs.current = Math.min(2 * waitMs.current, LONGEST_WAIT_MS);
        await run(isNews).catch(() => {});
      }
    }
    keepTrying();
    return () => life.abort();
  }, [isLost]);
}
