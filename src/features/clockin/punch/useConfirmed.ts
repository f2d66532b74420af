import { useRef } from 'react';
import { usePunchContext } from './PunchProvider';

/**
 * The value, which stays as it is once the worker has confirmed: the punch itself makes another shift the current one, and they
 * go on seeing theirs.
 */
export function useConfirmed<Value>(value: Value) {
  const { isUnderWay } = usePunchContext();
  const shown = useRef(value);
  if (!isUnderWay) shown.current = value;
  return shown.current;
}
