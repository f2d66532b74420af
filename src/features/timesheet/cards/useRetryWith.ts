import { useEffect, useEffectEvent } from 'react';
import { useAfterAppError } from '../../../core/session/useAppErrorWhile';

/**
 * For what shows beside the main thing, has no error view of its own and would stay away after a failure: it loads
 * again once the connection is back, and with each `answer` that brings the main thing. Pass a stable value.
 */
export function useRetryWith(answer: unknown, hasFailed: boolean, load: () => unknown) {
  const retry = () => hasFailed && load();
  const retryWithAnswer = useEffectEvent(retry);
  useAfterAppError(retry);
  useEffect(() => {
    if (answer) retryWithAnswer();
  }, [answer]);
}
