import { useRef, useState } from 'react';
import { useIsShown } from '../../../core/platform/useIsShown';
import { WorkerError } from './WorkerError';

/** How long the worker sees what has come of an attempt. */
const OUTCOME_MS = 2000;

interface AttemptState {
  phase: 'idle' | 'busy' | 'succeeded' | 'failed';
  /** What to tell the worker of a failure. */
  error?: string;
}

/**
 * One attempt to punch at a time: whatever is tapped or answered in the meantime starts no other, and nothing follows a
 * success but `onDone`. An attempt resolves with true when the punch is stored, and with false when something else comes
 * first. It may ask whether the screen is still there.
 */
export function usePunchAttempt(onDone: () => void) {
  const isRunning = useRef(false);
  const isShown = useIsShown();
  const [state, setState] = useState<AttemptState>({ phase: 'idle' });

  async function start(attempt: (isWanted: () => boolean) => Promise<boolean>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setState({ phase: 'busy' });
    try {
      if (await attempt(isShown)) {
        setState({ phase: 'succeeded' });
        await pause();
        return onDone();
      }
    } catch (error) {
      setState({ phase: 'failed', error: error instanceof WorkerError ? error.message : undefined });
      await pause();
    }
    isRunning.current = false;
    setState({ phase: 'idle' });
  }

  return { ...state, start };
}

const pause = () => new Promise((resolve) => setTimeout(resolve, OUTCOME_MS));
