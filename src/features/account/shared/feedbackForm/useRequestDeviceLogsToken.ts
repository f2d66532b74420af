import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useIntegrationEventRequest } from '../../../../core/bridge/useIntegrationEventRequest';
import { useIsConsole } from '../../../../core/session/AppContext';

/** How long the app may take to upload its log: long over a weak signal, short in a browser, where there is no app. */
const LIMIT_MS = { phone: 15_000, console: 2000 };

/**
 * Has the app upload its log. Resolves with the log's token, or with nothing when no answer comes in time: the person's
 * words matter more. Fails when the app could not upload it.
 */
export function useRequestDeviceLogsToken() {
  const requestLogs = useIntegrationEventRequest({
    initiallyDispatchedEvent: INTEGRATION_EVENTS.feedbackForm.uploadLogs,
    eventToListen: INTEGRATION_EVENTS.feedbackForm.onLogsUploaded,
    isSuccessful: ({ responseStatus }) => responseStatus === 'SUCCESS',
    limitMs: useIsConsole() ? LIMIT_MS.console : LIMIT_MS.phone,
  });
  return async () => (await requestLogs())?.record?.token;
}
