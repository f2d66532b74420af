import { useEffect, useState } from 'react';

type Load = (signal: AbortSignal) => Promise<unknown>;

/**
 * Loads what a screen needs, and tells whether that is still on its way: from the first render until the load has
 * ended, well or not. The signal of a load that nobody waits for any more is aborted. Pass a stable function: a new one
 * loads anew.
 */
export function useLoad(isNeeded: boolean, load: Load) {
  const [endedLoad, setEndedLoad] = useState<Load>();
  useEffect(() => {
    if (!isNeeded) return;
    const { signal, abort } = createController();
    const end = () => signal.aborted || setEndedLoad(() => load);
    load(signal).then(end, end);
    return abort;
  }, [isNeeded, load]);
  return isNeeded && endedLoad !== load;
}

function createController() {
  const controller = new AbortController();
  return { signal: controller.signal, abort: () => controller.abort() };
}
