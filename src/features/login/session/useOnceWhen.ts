import { useEffect, useRef } from 'react';

/**
 * Runs the task each time `isDue` turns true. It may send something: strict mode repeats the effects of a new page,
 * but not the task.
 */
export function useOnceWhen(isDue: boolean, task: () => void) {
  const wasDue = useRef(false);
  useEffect(() => {
    if (isDue && !wasDue.current) task();
    wasDue.current = isDue;
  });
}
