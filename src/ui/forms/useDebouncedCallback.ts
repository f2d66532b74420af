import { useMemo } from 'react';

/**
 * A function that calls `callback` once its own calls have paused for `waitMs`, with the last arguments.
 * Pass a stable callback: a new one gives a new function, which knows nothing of the calls before. A call that
 * is due still comes after the component has gone.
 */
export function useDebouncedCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
  waitMs: number,
) {
  return useMemo(() => {
    let timer: ReturnType<typeof setTimeout>;
    return (...args: Args) => {
      clearTimeout(timer);
      timer = setTimeout(() => callback(...args), waitMs);
    };
  }, [callback, waitMs]);
}
