import { waitToRetry } from '../../../core/platform/keepLoading';
import { useInterval } from '../../../core/platform/useInterval';
import { useIsShown } from '../../../core/platform/useIsShown';
import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { useSeenAgain } from '../../../core/platform/useSeenAgain';
import { isNoConnection } from '../../../core/rest/createApiClient';
import { useClockStore } from './useClockStore';
import { useLoadClocks } from './useLoadClocks';

const MINUTE_MS = 60_000;

/**
 * Loads the worker's day again behind what is there, when somebody looks at it after a while and when a shift has gone on
 * for longer than anybody may work: an app may leave its screen open overnight.
 */
export function useFreshClocks() {
  const { openUntil } = useClockStore();
  const { refresh } = useLoadClocks();
  const isShown = useIsShown();
  const loadAnew = useOneAtATime(async () => {
    while (isShown()) {
      const error = await refresh().catch((reason: unknown) => reason);
      // A phone that wakes up has no signal yet.
      if (!isNoConnection(error)) return;
      await waitToRetry();
    }
  });
  useSeenAgain(loadAnew);
  useInterval(() => {
    if (openUntil && Date.now() > openUntil) loadAnew();
  }, MINUTE_MS);
}
