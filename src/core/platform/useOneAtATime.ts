import { useRef } from 'react';

/** Gives a function that does nothing while the task still runs: people tap twice, and hosts call twice. */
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
