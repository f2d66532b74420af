import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useSecurityCenterActions, useSecurityCenterState } from '../state/securityCenterSlice';

/** Leaves the deletion. Once the account has gone, the host signs the person out. */
export function useCloseDeleteAccount() {
  const { isAccountDeleted } = useSecurityCenterState();
  const { setShowDeleteAccountModal, setIsLoading } = useSecurityCenterActions();
  return () => {
    setShowDeleteAccountModal(false);
    if (!isAccountDeleted) return;
    setIsLoading(true);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.logout);
  };
}
