import { useEffect, useEffectEvent } from 'react';

/**
 * Calls back again and again while the component is shown and somebody sees the page: a phone in a pocket asks for
 * nothing. What was due meanwhile happens once, when the page is seen again. Without a delay it rests.
 */
export function useInterval(callback: () => void, delayMs?: number) {
  const tick = useEffectEvent(callback);
  useEffect(() => {
    if (delayMs === undefined) return;
    let isDue = false;
    const run = () => {
      isDue = document.hidden;
      if (!isDue) tick();
    };
    const catchUp = () => isDue && run();
    const timer = setInterval(run, delayMs);
    document.addEventListener('visibilitychange', catchUp);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', catchUp);
    };
  }, [delayMs]);
}
