import { useEffect, useEffectEvent } from 'react';

/** Calls back again and again while the component is shown. Without a delay it rests. */
export function useInterval(callback: () => void, delayMs?: number) {
  const tick = useEffectEvent(callback);
  useEffect(() => {
    if (delayMs === undefined) return;
    const timer = setInterval(() => tick(), delayMs);
    return () => clearInterval(timer);
  }, [delayMs]);
}
