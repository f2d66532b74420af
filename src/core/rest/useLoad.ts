import { useCallback, useEffect, useRef, useState } from 'react';

type Load<Data> = (signal: AbortSignal) => Promise<Data>;

interface EndedLoad<Data> {
  load: Load<Data>;
  data?: Data;
  hasFailed?: boolean;
  /** What it has failed with. */
  error?: unknown;
  /** The same is loading anew. */
  isOutdated?: boolean;
}

/**
 * Loads what one part of a screen needs, and again whenever it gets another function: pass a stable one. Of several loads
 * the newest counts, and the signal of every other one is aborted. So check it before you store what has come.
 *
 * `isLoading` holds from the first drawing until the load has ended, well or not. After a failure `reload` loads anew;
 * meanwhile, and when that fails, `data` stay as they were.
 */
export function useLoad<Data>(load: Load<Data>, isNeeded = true) {
  const [ended, setEnded] = useState<EndedLoad<Data>>();
  const running = useRef<AbortController>(undefined);

  const reload = useCallback(async () => {
    running.current?.abort();
    const controller = new AbortController();
    running.current = controller;
    setEnded((before) => before && { ...before, isOutdated: true });
    const outcome = await load(controller.signal).then(
      (data) => ({ data }),
      (error: unknown) => ({ hasFailed: true, error }),
    );
    if (controller.signal.aborted) return;
    setEnded((before) => ({ load, data: before?.load === load ? before.data : undefined, ...outcome }));
  }, [load]);

  useEffect(() => {
    if (isNeeded) reload();
    return () => running.current?.abort();
  }, [isNeeded, reload]);

  const latest = ended?.load === load ? ended : undefined;
  const hasEnded = latest && !latest.isOutdated;
  return {
    data: latest?.data,
    isLoading: isNeeded && !hasEnded,
    hasFailed: Boolean(isNeeded && hasEnded && latest.hasFailed),
    error: latest?.error,
    reload,
  };
}
