import { useEffect, useState } from 'react';
import { useAppContext } from './AppContext';
import { CONNECTION_LOST } from './appErrors';
import { useAfterAppError } from './useAfterAppError';

/**
 * For data without which a screen is of no use: covers the screen while they have failed, and loads them again when the
 * person refreshes. Whatever has been typed is still there afterwards.
 */
export function useAppErrorWhile(
  hasFailed: boolean,
  loadAgain: () => unknown,
  message: string | true = true,
) {
  const { getAppState, isCutOff, setAppError } = useAppContext();
  const [attempts, setAttempts] = useState(0);
  useAfterAppError(async () => {
    if (!hasFailed) return;
    await loadAgain();
    setAttempts((count) => count + 1);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt may fail like the one before.
  useEffect(() => {
    const { appError } = getAppState();
    if (!hasFailed || appError) return undefined;
    // Where the connection is lost, that explains more.
    const shown = isCutOff() ? CONNECTION_LOST : message;
    setAppError(shown);
    // Uncovers the screen also when this part of it goes away.
    return () => {
      if (getAppState().appError === shown) setAppError(false);
    };
  }, [hasFailed, attempts, message, getAppState, isCutOff, setAppError]);
}
