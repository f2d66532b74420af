import { useReducer } from 'react';
import { useInterval } from '../../../../core/platform/useInterval';
import { isAhead } from './serverTimes';

const LOOK_MS = 1000;

/** Whether a time is still to come. It keeps looking: the time may pass while somebody writes. */
export function useIsAhead(serverTime: string | null) {
  const [, look] = useReducer((count: number) => count + 1, 0);
  const isToCome = isAhead(serverTime);
  useInterval(look, isToCome ? LOOK_MS : undefined);
  return isToCome;
}
