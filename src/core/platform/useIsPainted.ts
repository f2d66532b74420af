import { useEffect, useState } from 'react';
import { afterPaint } from './afterPaint';

/**
 * Turns true once people see the component. What it draws only then doesn't hold up the tap that has opened it. With
 * `isAtOnce`, true from the beginning.
 */
export function useIsPainted(isAtOnce = false) {
  const [isPainted, setIsPainted] = useState(isAtOnce);
  useEffect(() => (isPainted ? undefined : afterPaint(() => setIsPainted(true))), [isPainted]);
  return isPainted;
}
