import { useEffect, useEffectEvent } from 'react';
import { useAfterAppError } from '../../../core/session/useAfterAppError';

/**
 * Loads an extra of a screen again after a failure, such as the colours of work roles, which has no error view to ask
 * for it: once the connection is back, and with each `answer` to the screen's main call. Pass a stable value.
 */
export function useRetryWith(answer: unknown, hasFailed: boolean, load: () => unknown) {
  const retry = () => hasFailed && load();
  const retryWithAnswer = useEffectEvent(retry);
  useAfterAppError(retry);
  useEffect(() => {
    if (answer) retryWithAnswer();
  }, [answer]);
}
