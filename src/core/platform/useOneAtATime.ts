import { useRef } from 'react';

/** The task, which does nothing while it still runs: people tap twice, and hosts ask twice. */
export function useOneAtATime<Args extends unknown[], Result>(task: (...args: Args) => Promise<Result>) {
  const isRunning = useRef(false);
  return async (...args: Args) => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    try {
      return await task(...args);
    } finally {
      isRunning.current = false;
    }
  };
}
