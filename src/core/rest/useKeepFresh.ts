import { useEffectEvent, useRef } from 'react';
import { waitToRetry } from '../../loading/waitToRetry';
import { useIsShown } from '../platform/useIsShown';
import { useSeenAgain } from '../platform/useSeenAgain';
import { isNoConnection } from './createApiClient';

const RETRY_MS = 3000;

/**
 * Loads anew what a screen shows, each time that somebody sees it again after a while: `useSeenAgain` says when. Keep
 * in view what is there meanwhile, and also when this fails. `loadAnew` fails, or gives what it has failed with.
 *
 * Gives the function that does so at any other time.
 */
export function useKeepFresh(loadAnew: () => Promise<unknown>) {
  const isShown = useIsShown();
  const load = useEffectEvent(loadAnew);
  const latestRun = useRef(0);
  async function keepTrying() {
    const run = ++latestRun.current;
    while (isShown() && run === latestRun.current) {
      const error = await load().catch((reason: unknown) => reason);
      // A phone that wakes up has no signal yet.
      if (!isNoConnection(error)) return;
      await waitToRetry(RETRY_MS);
    }
  }
  useSeenAgain(keepTrying);
  return keepTrying;
}
