import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppContext, useAppState } from './AppContext';

/** Calls back each time an app error has gone: the person has refreshed, or the connection is there again. */
export function useAfterAppError(loadAgain: () => unknown) {
  // Outside a rendered screen there is no state.
  const hasError = Boolean(useAppState()?.appError);
  const hadError = useRef(hasError);
  const run = useEffectEvent(loadAgain);
  useEffect(() => {
    if (hadError.current && !hasError) run();
    hadError.current = hasError;
  }, [hasError]);
}

/**
 * For data without which a screen is of no use: covers the screen while they have failed, and loads them again when the
 * person refreshes. Whatever has been typed is still there afterwards.
 */
export function useAppErrorWhile(
  hasFailed: boolean,
  loadAgain: () => unknown,
  message: string | true = true,
) {
  const { getAppState, setAppError } = useAppContext();
  const [attempts, setAttempts] = useState(0);
  useAfterAppError(async () => {
    if (!hasFailed) return;
    await loadAgain();
    setAttempts((count) => count + 1);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt may fail like the one before.
  useEffect(() => {
    // A lost connection explains more.
    if (!hasFailed || getAppState().appError) return undefined;
    setAppError(message);
    // Also when the screen gives way to another one.
    return () => {
      if (getAppState().appError === message) setAppError(false);
    };
  }, [hasFailed, attempts, message, getAppState, setAppError]);
}
