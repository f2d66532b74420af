import { useCallback, useEffect, useState } from 'react';

type Load = (signal: AbortSignal) => Promise<unknown>;

/**
 * Loads what a screen needs, and tells whether that is still on its way: from the first render until the load has
 * ended, well or not. The signal of a load that nobody waits for any more is aborted. Pass a stable function: a new one
 * loads anew.
 */
export const useLoad = (isNeeded: boolean, load: Load) => useLoadState(isNeeded, load).isLoading;

/** As `useLoad`, for a screen that tells of a failure: then `reload` asks again. */
export function useLoadState(isNeeded: boolean, load: Load) {
  const [ended, setEnded] = useState<{ load: Load; hasFailed: boolean }>();
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt loads anew.
  useEffect(() => {
    if (!isNeeded) return;
    const controller = new AbortController();
    const end = (hasFailed: boolean) => controller.signal.aborted || setEnded({ load, hasFailed });
    load(controller.signal).then(
      () => end(false),
      () => end(true),
    );
    return () => controller.abort();
  }, [isNeeded, load, attempt]);

  const reload = useCallback(() => {
    setEnded(undefined);
    setAttempt((count) => count + 1);
  }, []);
  const hasEnded = ended?.load === load;
  return {
    isLoading: isNeeded && !hasEnded,
    hasFailed: isNeeded && hasEnded && ended.hasFailed,
    reload,
  };
}
