import { useCallback, useEffect, useRef, useState } from 'react';

type Load = () => Promise<() => void>;

/**
 * Loads now, and again whenever it gets another function. What that resolves with stores the answer; it is called only
 * for the newest load, so that a late answer changes nothing.
 */
export function useNewestLoad(load: Load) {
  const [ended, setEnded] = useState<{ load: Load; error?: unknown }>();
  const latestRun = useRef(0);
  const reload = useCallback(async () => {
    latestRun.current += 1;
    const run = latestRun.current;
    setEnded(undefined);
    const finish = await load().catch((error: unknown) => error ?? new Error('The load has failed'));
    if (run !== latestRun.current) return;
    const hasLoaded = typeof finish === 'function';
    if (hasLoaded) finish();
    setEnded({ load, error: hasLoaded ? undefined : finish });
  }, [load]);
  useEffect(() => void reload(), [reload]);
  // Another function counts as loading from its first drawing on: nobody must ask for more in between.
  const isLoading = ended?.load !== load;
  return { isLoading, error: isLoading ? undefined : ended.error, reload };
}
