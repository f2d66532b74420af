import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { isWebAddress } from '../../../core/platform/isWebAddress';
import { useAppContext } from '../../../core/session/AppContext';
import type { EnterpriseMetaData } from '../api/enterpriseCalls';
import { useLoginState } from '../context/LoginStateContext';

/** Whether the people of the chosen enterprise sign in on its own page, here or elsewhere. */
export function useHasSsoUrl() {
  const { enterpriseMetaData } = useLoginState();
  return Boolean(enterpriseMetaData?.ssoURL || enterpriseMetaData?.mobileSsoURL);
}

/** The enterprise's own sign-in page: one for the console, another for phones. */
export const findSsoAddress = (enterprise: EnterpriseMetaData | undefined, isConsole: boolean) =>
  isConsole ? enterprise?.ssoURL : enterprise?.mobileSsoURL;

/** Sends the person to the enterprise's own sign-in page, which the host opens on a phone. */
export function useSsoRedirect() {
  const { isConsole, getAppState, keepApiPath } = useAppContext();
  return (enterprise: EnterpriseMetaData, extra?: { isDirectSsoLogin: boolean }) => {
    dispatchIntegrationEvent(
      INTEGRATION_EVENTS.global.pageTitleChanged,
      enterprise.enterpriseDisplayName ?? '',
    );
    // For somebody who is signed in, other screens stay with their server until the host has the new session.
    if (!getAppState().sessionId) keepApiPath();
    if (!isConsole)
      dispatchIntegrationEvent(INTEGRATION_EVENTS.login.ssoRedirect, { ...enterprise, ...extra });
    else if (enterprise.ssoURL && isWebAddress(enterprise.ssoURL)) location.assign(enterprise.ssoURL);
  };
}
