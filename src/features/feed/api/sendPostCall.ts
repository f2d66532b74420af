import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { nameLoadFailure } from '../../../core/session/appErrors';
import type { CallSession } from '../../../core/store/callSession';
import { type ErrorHandlingArgs, ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { i18n } from '../../../i18n/i18n';
import { showSnackbar } from '../../../ui/feedback/showSnackbar';
import { loadCalls } from './loadCalls';

type Calls = typeof import('./postCalls').postCalls;
type Args<Name extends keyof Calls> = Parameters<Calls[Name]['initiate']>[0];

interface Result {
  error?: unknown;
}

type Running = PromiseLike<Result> & { abort: () => void };

/** Kept, since even an import of code that is there takes a moment: too long for a like of somebody who is leaving. */
let calls: Calls | undefined;

/** The endpoints put their answers into the slices, so nothing is kept or taken from a cache of calls. */
const OPTIONS = { track: false, subscribe: false, forceRefetch: true };
type Initiate = (
  args: unknown,
  options: typeof OPTIONS,
) => ThunkAction<Running, RootState, CallSession | undefined, UnknownAction>;

/**
 * Sends a call about posts or comments: `dispatch(sendPostCall('markPostRead', { id }))`. The code of these calls
 * comes after the first posts, which people can read without it. Resolves with the result of the call, also of one
 * that fails. `signal` aborts it.
 */
export const sendPostCall =
  <Name extends keyof Calls>(name: Name, args: Args<Name> & ErrorHandlingArgs, signal?: AbortSignal) =>
  async (dispatch: StoreDispatch, getState: () => object): Promise<Result> => {
    calls ??= (await loadCalls(() => import('./postCalls')))?.postCalls;
    if (!calls && args.errorHandlingStrategy === ErrorHandlingStrategy.Toast) {
      showSnackbar(i18n.t(nameLoadFailure()), { variant: 'error' });
    }
    // The screen may have gone in the meantime: its store then doesn't know these calls.
    if (!calls || !('communicationApi' in getState())) return { error: 'Not sent' };
    const initiate = calls[name].initiate as Initiate;
    const running = dispatch(initiate(args, OPTIONS));
    signal?.addEventListener('abort', running.abort);
    return running;
  };
