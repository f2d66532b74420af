import { startTransition, useEffect, useState } from 'react';
import { afterPaint } from './afterPaint';

/**
 * How many items of a long list to draw so far: the first ones at once, then `step` more after each frame, so that no
 * tap has to wait for all.
 */
export function useCountUp(total: number, step: number, first = step) {
  const [count, setCount] = useState(first);
  useEffect(() => {
    if (count >= total) return undefined;
    return afterPaint(() => startTransition(() => setCount(count + step)));
  }, [count, total, step]);
  return count;
}
