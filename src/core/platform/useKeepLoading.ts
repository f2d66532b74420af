import { useEffect, useEffectEvent, useState } from 'react';
import { waitToRetry } from '../../i18n/waitToRetry';
import { tryAgain } from './tryAgain';

/**
 * `keepLoading` for a place that people look at: it hears when code has not come, and gets what its "Try again" does. `load`
 * runs once it is needed, and again some time after each failure.
 */
export function useKeepLoading(load: () => Promise<unknown>, isNeeded = true) {
  // Each failure is an object of its own: the next wait begins with it.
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
