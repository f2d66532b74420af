import { useInterval } from '../../../core/platform/useInterval';
import { useKeepFresh } from '../../../core/rest/useKeepFresh';
import { useClockStore } from './useClockStore';
import { useLoadClocks } from './useLoadClocks';

const MINUTE_MS = 60_000;

/**
 * Loads the worker's day again behind what is there, when somebody looks at it after a while and when a shift has gone
 * on for longer than anybody may work: an app may leave its screen open overnight.
 */
export function useFreshClocks() {
  const { openUntil } = useClockStore();
  const loadAnew = useKeepFresh(useLoadClocks().refresh);
  useInterval(() => {
    if (openUntil && Date.now() > openUntil) loadAnew();
  }, MINUTE_MS);
}
