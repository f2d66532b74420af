import { useNavigate } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { LoginRoutes } from '../context/LoginRoutes';
import { useSomethingWentWrongToast } from '../context/useSomethingWentWrongToast';
import { useLogout } from '../session/useLogout';

/** The host could not go on with the session that it got: the person signs in again. */
export function useTakeoverFailure() {
  const showToast = useSomethingWentWrongToast();
  const navigate = useNavigate();
  const logOut = useLogout();
  useIntegrationEvent(INTEGRATION_EVENTS.login.takeoverFailure, () => {
    logOut({ keepCompanyIdentifier: true });
    showToast();
    navigate(LoginRoutes.Login, { replace: true });
  });
}
