import { useRef } from 'react';
import { usePunchContext } from './PunchProvider';

/**
 * Gives the value that it gets, but keeps the old one from the moment when the worker has confirmed: their punch makes
 * another shift the current one, and they are to go on seeing theirs.
 */
export function useConfirmed<Value>(value: Value) {
  const { isUnderWay } = usePunchContext();
  const shown = useRef(value);
  if (!isUnderWay) shown.current = value;
  return shown.current;
}
