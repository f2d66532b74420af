import { useNavigate } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLogout } from '../session/useLogout';

/** The host could not go on with the session that it got: the person signs in again. */
export function useTakeoverFailure() {
  const { t } = useTexts('auth');
  const showMessage = useSnackbarMessage();
  const navigate = useNavigate();
  const logOut = useLogout();
  useIntegrationEvent(INTEGRATION_EVENTS.login.takeoverFailure, () => {
    logOut();
    showMessage('error', t('something-went-wrong'));
    navigate(LoginRoutes.Login, { replace: true });
  });
}
