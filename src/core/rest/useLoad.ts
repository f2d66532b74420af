import { useCallback, useEffect, useRef, useState } from 'react';

/** `isUnseen`: nobody waits for it. Ask with `quietApi` then, or a lost connection would cover what is there. */
type Load<Data> = (signal: AbortSignal, isUnseen: boolean) => Promise<Data>;

interface EndedLoad<Data> {
  load: Load<Data>;
  data?: Data;
  hasFailed?: boolean;
  /** What it has failed with. */
  error?: unknown;
  /** The same function is loading anew. */
  isOutdated?: boolean;
}

/**
 * Loads what one part of a screen needs, and again whenever it gets another function: pass a stable one. Of several
 * loads the newest counts, and the signal of every other one is aborted. So check it before you store what has come.
 *
 * `isLoading` holds from the first drawing until the load has ended, well or not. After a failure `reload` loads anew;
 * meanwhile, and when that fails, `data` stay as they were. `refresh` does so unseen, for `useKeepFresh`: only a new
 * answer changes anything. It gives what it has failed with.
 */
export function useLoad<Data>(load: Load<Data>, isNeeded = true) {
  const [ended, setEnded] = useState<EndedLoad<Data>>();
  const running = useRef<AbortController>(undefined);

  const start = useCallback(
    async (isUnseen = false) => {
      running.current?.abort();
      const controller = new AbortController();
      running.current = controller;
      if (!isUnseen) setEnded((before) => before && { ...before, isOutdated: true });
      const outcome = await load(controller.signal, isUnseen).then(
        (data) => ({ data, error: undefined }),
        (error: unknown) => ({ hasFailed: true, error }),
      );
      if (controller.signal.aborted) return undefined;
      if (!isUnseen || 'data' in outcome) {
        setEnded((before) => ({ load, data: before?.load === load ? before.data : undefined, ...outcome }));
      }
      return outcome.error;
    },
    [load],
  );
  const reload = useCallback(async () => void (await start()), [start]);

  useEffect(() => {
    if (isNeeded) reload();
    return () => running.current?.abort();
  }, [isNeeded, reload]);

  const latest = ended?.load === load ? ended : undefined;
  const hasEnded = latest && !latest.isOutdated;
  const refresh = async () => (isNeeded ? start(hasEnded && !latest.hasFailed) : undefined);
  return {
    data: latest?.data,
    isLoading: isNeeded && !hasEnded,
    hasFailed: Boolean(isNeeded && hasEnded && latest.hasFailed),
    error: latest?.error,
    reload,
    refresh,
  };
}
