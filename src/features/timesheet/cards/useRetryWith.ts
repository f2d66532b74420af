import { useEffect, useEffectEvent } from 'react';

/**
 * For what shows beside the main thing, has no error view of its own and would stay away after a failure: it loads
 * again with each `answer` that brings the main thing. Pass a stable value.
 */
export function useRetryWith(answer: unknown, hasFailed: boolean, load: () => unknown) {
  const retry = useEffectEvent(() => {
    if (hasFailed) load();
  });
  useEffect(() => {
    if (answer) retry();
  }, [answer]);
}
