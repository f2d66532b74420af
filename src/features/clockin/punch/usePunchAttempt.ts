import { useRef, useState } from 'react';
import { useIsShown } from '../../../core/platform/useIsShown';
import { WorkerError } from './WorkerError';

/** How long the worker sees what has come of an attempt. */
const OUTCOME_MS = 2000;

interface AttemptState {
  phase: 'idle' | 'busy' | 'succeeded' | 'failed';
  /** Why the last attempt has failed, until the next one. */
  failure?: {
    /** What to tell the worker, where more is known than that something went wrong. */
    reason?: string;
  };
}

/** What follows a success, once the worker has seen it. */
export type FollowingStep = () => void;

/**
 * Runs one attempt to punch at a time. Taps during an attempt start no other, and after a success there is nothing but
 * its next step. An attempt resolves with that step, or with nothing when it has led to no punch yet.
 */
export function usePunchAttempt() {
  const isRunning = useRef(false);
  const isShown = useIsShown();
  const [state, setState] = useState<AttemptState>({ phase: 'idle' });

  async function start(attempt: () => Promise<FollowingStep | undefined>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setState({ phase: 'busy' });
    let failure: AttemptState['failure'];
    try {
      const goOn = await attempt();
      if (goOn) {
        setState({ phase: 'succeeded' });
        await pause();
        if (isShown()) goOn();
        return;
      }
    } catch (error) {
      failure = { reason: error instanceof WorkerError ? error.message : undefined };
      setState({ phase: 'failed', failure });
      await pause();
    }
    isRunning.current = false;
    setState({ phase: 'idle', failure });
  }

  return {
    ...state,
    /** The worker has confirmed: another choice would come too late. */
    isUnderWay: state.phase === 'busy' || state.phase === 'succeeded',
    start,
  };
}

const pause = () => new Promise((resolve) => setTimeout(resolve, OUTCOME_MS));
