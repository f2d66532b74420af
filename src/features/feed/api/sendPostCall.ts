import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { CallSession } from '../../../core/store/callSession';
import type { StoreDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/rootState';
import { i18n } from '../../../i18n/i18n';
import { showSnackbar } from '../../../ui/feedback/showSnackbar';
import { loadCalls } from './loadCalls';

type Calls = typeof import('./postCalls').postCalls;

interface Result {
  error?: unknown;
}

interface Options {
  /** Nobody has asked for it: a failure says nothing. */
  isQuiet?: boolean;
}

/**
 * Sends a call about posts or comments: `dispatch(sendPostCall(({ readPost }) => readPost.initiate({ id })))`. What all of
 * them need loads when the first posts stand: people can read them without it. Resolves with the result of the call.
 */
export const sendPostCall =
  (
    describe: (
      calls: Calls,
    ) => ThunkAction<PromiseLike<Result>, RootState, CallSession | undefined, UnknownAction>,
    { isQuiet }: Options = {},
  ) =>
  async (dispatch: StoreDispatch, getState: () => Partial<RootState>): Promise<Result> => {
    const part = await loadCalls(() => import('./postCalls'));
    if (!part && !isQuiet) showSnackbar(i18n.t('global:something-went-wrong'), { variant: 'error' });
    // The screen may have gone in the meantime.
    if (!part || !getState().communicationApi) return { error: 'Not sent' };
    return dispatch(describe(part.postCalls));
  };
