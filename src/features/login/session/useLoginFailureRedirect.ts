import { useNavigate } from 'react-router';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { isWebAddress } from '../../../core/platform/isWebAddress';
import { useAppContext } from '../../../core/session/AppContext';
import type { LoginRefusal } from '../api/signInCalls';
import { ForgotLoginInfoRoutes } from '../context/LoginRoutes';
import { useVisit } from '../context/VisitContext';
import { useApplyEnterpriseMetaData } from '../enterprise/useApplyEnterpriseMetaData';

/**
 * Follows a refusal that names another place to sign in. "retry": the same sign-in may now succeed; "elsewhere": it
 * goes on outside this page, or with a new password. In the console that is the other place's first page, or the given one ("#/…").
 */
export function useLoginFailureRedirect() {
  const { isConsole, keepApiPath } = useAppContext();
  const applyMetaData = useApplyEnterpriseMetaData();
  const navigate = useNavigate();
  const { isOver } = useVisit();
  return (error: unknown, consolePage = ''): 'retry' | 'elsewhere' | undefined => {
    // Whoever has left the page isn't sent anywhere, and nor is their password.
    if (isOver()) return 'elsewhere';
    const { reason, redirectURL, appUrl, mobileSsoURL } = (error as LoginRefusal).loginFailureContext ?? {};
    if (reason === 'PasswordResetRedirect') {
      navigate(ForgotLoginInfoRoutes.Main);
      return 'elsewhere';
    }
    if (reason !== 'RequiresSSORedirect' && reason !== 'RequiresDCRedirect') return undefined;
    if (isConsole) {
      if (!redirectURL || !isWebAddress(redirectURL)) return undefined;
      location.assign(redirectURL + consolePage);
      return 'elsewhere';
    }
    applyMetaData({ appURL: appUrl });
    if (reason === 'RequiresDCRedirect') return 'retry';
    keepApiPath();
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.ssoRedirect, { mobileSsoURL });
    return 'elsewhere';
  };
}
