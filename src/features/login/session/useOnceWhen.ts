import { useLayoutEffect, useRef } from 'react';

/**
 * Runs the task each time `isDue` turns true: before people see what is drawn, but once the router listens. It may send
 * something: strict mode repeats the effects of a new page, but not the task.
 */
export function useOnceWhen(isDue: boolean, task: () => void) {
  const wasDue = useRef(false);
  useLayoutEffect(() => {
    if (isDue && !wasDue.current) queueMicrotask(task);
    wasDue.current = isDue;
  });
}
