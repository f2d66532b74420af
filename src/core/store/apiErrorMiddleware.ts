/*
 * Looks at rejected actions before they reach the reducers. The strategy among the call's own
 * arguments picks a handler, and `describe` writes the message for it. A refused session is
 * reported separately, whatever the strategy, and the action then goes on to `next`.
 */
import { isRejected, type Middleware } from '@reduxjs/toolkit';
import { i18n } from '../../i18n/i18n';
import { dispatchIntegrationEvent } from '../bridge/bridge';
import { INTEGRATION_EVENTS } from '../bridge/integrationEvents';
import { isNoConnection } from '../rest/createApiClient';
import { CONNECTION_LOST } from '../session/appErrors';
import type { AppCallError } from './appBaseQuery';
import type { CallSession } from './callSession';
import type { ErrorHandlingArgs, ErrorHandlingStrategy } from './errorHandling';
import { errorStatusText } from './errorStatus';

/** Handles a failed call of an API layer as its caller asked, and ends a session that the server has refused. */
export const createApiErrorMiddleware =
  (session?: CallSession): Middleware =>
  () =>
  (next) =>
  (action) => {
    // Aborted calls and those skipped by a condition are rejected as well, though nothing has
    // failed.
    if (isRejected(action) && !action.meta.aborted && !action.meta.condition) {
      // An answer that the call's own endpoint couldn't read has no payload.
      const error = (action.payload ?? { status: 'PARSING_ERROR' }) as AppCallError;
      const args = (action.meta.arg as { originalArgs?: ErrorHandlingArgs } | undefined)?.originalArgs;
      if (args?.errorHandlingStrategy) {
        handlers[args.errorHandlingStrategy]?.(describe(error, args));
      }
      // Compared with `undefined` because `appBaseQuery` gives an empty text when the refused
      // request carried no session.
      if (error.refusedSession !== undefined) session?.refuse(error.refusedSession);
    }
    return next(action);
  };

const handlers: Record<ErrorHandlingStrategy, (message: string) => void> = {
  Fatal: (message) => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.throwAppError, message),
  Toast: (text) => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.showToast, { text, type: 'error' }),
  ConsoleMessage: (message) => console.error(message),
  Manual: () => {},
};

function describe(error: AppCallError, { errorMessage }: ErrorHandlingArgs) {
  const { status, data } = error;
  const standardKey = isNoConnection(error) ? CONNECTION_LOST : 'global:something-went-wrong';
  // An empty text counts as missing, so the next one is taken. With status 503 and only
  // `errorMessage: 'No posts'`, the result is "No posts (Service unavailable)"; 'FETCH_ERROR' has
  // no status text and adds nothing.
  const message = data?.translatedErrorMessage || errorMessage || i18n.t(standardKey);
  const statusText = errorStatusText[status];
  return statusText ? `${message} (${statusText})` : message;
}
