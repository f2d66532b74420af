import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { i18n } from '../../../i18n/i18n';
import { showSnackbar } from '../../../ui/feedback/showSnackbar';
import { useSetIsLoggingIn } from '../context/LoginStateContext';

/** Whoever is in the middle of something finds themselves before the sign-in form, and wants to know why. */
export function useReturnFromEndedSession() {
  const setIsLoggingIn = useSetIsLoggingIn();
  useIntegrationEvent(INTEGRATION_EVENTS.global.on401, () => {
    setIsLoggingIn(false);
    showSnackbar(i18n.t('global:session-ended'), { variant: 'error' });
  });
}
