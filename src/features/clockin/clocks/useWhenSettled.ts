import { useEffect, useState } from 'react';

/** Gives a function that waits until `isSettled` holds, and resolves with the `value` of that drawing. */
export function useWhenSettled<Value>(value: Value, isSettled: boolean) {
  const [waiting, setWaiting] = useState<((value: Value) => void)[]>([]);
  useEffect(() => {
    if (!isSettled || waiting.length === 0) return;
    for (const resolve of waiting) resolve(value);
    setWaiting([]);
  }, [value, isSettled, waiting]);
  return () => new Promise<Value>((resolve) => setWaiting((others) => [...others, resolve]));
}
