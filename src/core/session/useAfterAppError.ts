import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppState } from './AppContext';

/** Calls back each time an app error has gone: the person has refreshed, or the connection is there again. */
export function useAfterAppError(loadAgain: () => unknown) {
  // Outside a rendered screen there is no state.
  const { appError, isOffline } = useAppState() ?? {};
  const hasError = Boolean(appError || isOffline);
  const hadError = useRef(hasError);
  const run = useEffectEvent(loadAgain);
  useEffect(() => {
    if (hadError.current && !hasError) run();
    hadError.current = hasError;
  }, [hasError]);
}
