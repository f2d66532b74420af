import { useEffect, useEffectEvent, useState } from 'react';
import { tryAgain } from './tryAgain';
import { waitToRetry } from './waitToRetry';

/**
 * `keepLoading` for code whose place on the screen people look at: says whether it has failed to come, and gives what
 * "Try again" does there. `load` runs once it is needed, and again some time after each failure.
 */
export function useKeepLoading(load: () => Promise<unknown>, isNeeded = true) {
  // A new object each time, so that the effect runs again after a second failure, too.
  const [failure, setFailure] = useState<object>();
  const run = () => load().catch(() => setFailure({}));
  const start = useEffectEvent(run);
  useEffect(() => {
    let isWaiting = isNeeded;
    async function loadNext() {
      if (failure) await waitToRetry();
      if (isWaiting) start();
    }
    if (isNeeded) loadNext();
    return () => {
      isWaiting = false;
    };
  }, [isNeeded, failure]);
  return { hasFailed: Boolean(failure), tryAgain: () => tryAgain(run) };
}
