import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Loads now, and again whenever it gets another function. What that resolves with stores the answer; it is called only
 * for the newest load, so that a late answer changes nothing.
 */
export function useNewestLoad(load: () => Promise<() => void>) {
  const [status, setStatus] = useState<{ isLoading: boolean; error?: unknown }>({ isLoading: true });
  const latestRun = useRef(0);
  const reload = useCallback(async () => {
    latestRun.current += 1;
    const run = latestRun.current;
    setStatus({ isLoading: true });
    const finish = await load().catch((error: unknown) => error ?? new Error('The load has failed'));
    if (run !== latestRun.current) return;
    const hasLoaded = typeof finish === 'function';
    if (hasLoaded) finish();
    setStatus({ isLoading: false, error: hasLoaded ? undefined : finish });
  }, [load]);
  useEffect(() => void reload(), [reload]);
  return { ...status, reload };
}
