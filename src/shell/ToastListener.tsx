/*
 * Joins two global events to the app: `showToast` ends up as a snackbar message, `throwAppError`
 * as the error that the app context holds. It draws nothing itself, but has to be rendered inside
 * that context.
 */
import { useCallback } from 'react';
import { INTEGRATION_EVENTS } from '../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../core/bridge/useIntegrationEvent';
import { useAppContext } from '../core/session/AppContext';
import { useSnackbarMessage } from '../ui/feedback/useSnackbarMessage';

/** Shows what the store has to say when a call fails. */
export function ToastListener() {
  const { setAppError } = useAppContext();
  const showMessage = useSnackbarMessage();
  // Stays the same function as long as `showMessage` does.
  const showToast = useCallback(
    ({ type, text }: { type: string; text?: string }) =>
      showMessage(type as Parameters<typeof showMessage>[0], text),
    [showMessage],
  );
  useIntegrationEvent(INTEGRATION_EVENTS.global.showToast, showToast);
  useIntegrationEvent(INTEGRATION_EVENTS.global.throwAppError, setAppError);
  return null;
}
