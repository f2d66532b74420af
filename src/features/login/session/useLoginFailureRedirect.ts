import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIsConsole } from '../../../core/session/AppContext';
import type { LoginRefusal } from '../api/signInCalls';
import { useApplyEnterpriseMetaData } from '../enterprise/useApplyEnterpriseMetaData';

/**
 * Follows a refusal that names another place to sign in. "retry": the same sign-in may now succeed; "elsewhere": it
 * goes on outside this page.
 */
export function useLoginFailureRedirect() {
  const isConsole = useIsConsole();
  const applyMetaData = useApplyEnterpriseMetaData();
  return (error: unknown): 'retry' | 'elsewhere' | undefined => {
    const { reason, redirectURL, appUrl, mobileSsoURL } = (error as LoginRefusal).loginFailureContext ?? {};
    if (reason !== 'RequiresSSORedirect' && reason !== 'RequiresDCRedirect') return undefined;
    if (isConsole) return redirectURL && openPage(redirectURL) ? 'elsewhere' : undefined;
    applyMetaData({ appURL: appUrl });
    if (reason === 'RequiresDCRedirect') return 'retry';
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.ssoRedirect, { mobileSsoURL });
    return 'elsewhere';
  };
}

/** An address can also run a script; such a one is not opened. */
function openPage(address: string) {
  const url = new URL(address, location.href);
  const isPage = ['https:', 'http:'].includes(url.protocol);
  if (isPage) location.assign(url);
  return isPage;
}
