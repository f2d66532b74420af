import { useRef } from 'react';

export const QUICK_TAPS_MS = 500;

/** Runs a task, but not for the second of two quick taps. */
export function useOneTap() {
  const ranAt = useRef(-Infinity);
  return (task: () => void) => {
    const now = performance.now();
    if (now - ranAt.current < QUICK_TAPS_MS) return;
    ranAt.current = now;
    task();
  };
}
