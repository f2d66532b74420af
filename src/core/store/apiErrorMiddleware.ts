import { isRejectedWithValue, type Middleware } from '@reduxjs/toolkit';
import { i18n } from '../../i18n/i18n';
import { dispatchIntegrationEvent } from '../bridge/bridge';
import { INTEGRATION_EVENTS } from '../bridge/integrationEvents';
import type { AppCallError } from './appBaseQuery';
import { type ErrorHandlingArgs, ErrorHandlingStrategy } from './errorHandling';
import { errorStatusText } from './errorStatus';

/** Handles a failed call of an API layer as its caller asked, and tells of an ended session. */
export const apiErrorMiddleware: Middleware =
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const handling = isRejectedWithValue(action) && findHandling(action.meta.arg);
    if (handling) {
      const error = action.payload as AppCallError;
      handlers[handling.errorHandlingStrategy ?? ErrorHandlingStrategy.Manual]?.(describe(error, handling));
      if (error.status === 401) {
        dispatch({ type: INTEGRATION_EVENTS.global.on401 });
        dispatchIntegrationEvent(INTEGRATION_EVENTS.global.on401);
      }
    }
    return next(action);
  };

const handlers: Record<ErrorHandlingStrategy, (message: string) => void> = {
  Fatal: (message) => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.throwAppError, message),
  Toast: (text) => dispatchIntegrationEvent(INTEGRATION_EVENTS.global.showToast, { text, type: 'error' }),
  ConsoleMessage: (message) => console.error(message),
  Manual: () => {},
};

/** Calls without an argument are left alone, even when the session has ended. */
function findHandling(arg: unknown) {
  return (arg as { originalArgs?: ErrorHandlingArgs } | undefined)?.originalArgs || undefined;
}

function describe({ status, data }: AppCallError, { errorMessage }: ErrorHandlingArgs) {
  const message = data?.translatedErrorMessage || errorMessage || i18n.t('global:something-went-wrong');
  const statusText = errorStatusText[status];
  return statusText ? `${message} (${statusText})` : message;
}
