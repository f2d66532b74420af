import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { i18n } from '../../../i18n/i18n';
import { showSnackbar } from '../../../ui/feedback/showSnackbar';
import { useSetIsLoggingIn } from '../context/LoginStateContext';

/** Shows the sign-in form again when a session ends, and tells people why they are suddenly back there. */
export function useReturnFromEndedSession() {
  const setIsLoggingIn = useSetIsLoggingIn();
  useIntegrationEvent(INTEGRATION_EVENTS.global.on401, () => {
    setIsLoggingIn(false);
    showSnackbar(i18n.t('global:session-ended'), { variant: 'error' });
  });
}
