import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../core/session/AppContext';
import { removeSessionCookie } from '../../../core/session/sessionCookie';
import { appKeyValueStore, appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useVisit } from '../context/VisitContext';

const ENTERPRISE_KEYS = [StorageKey.SelectedEnterprise, StorageKey.EnterpriseMetaData];

/**
 * Forgets the person, here and in storage, and tells the host. The enterprise stays when a link has named it, or when
 * it is to be kept: whoever goes back or declines stands before the same company's form, at the same address.
 */
export function useLogout() {
  const { clearAppState } = useAppContext();
  const { state, reset } = useLoginStateContext();
  const { isOver } = useVisit();
  return ({ keepCompanyIdentifier = false } = {}) => {
    if (isOver()) return;
    const { urlEnterpriseName, companyIdentifier, enterpriseProfile, enterpriseMetaData } = state;
    const isEnterpriseKnown = Boolean(companyIdentifier || enterpriseProfile || enterpriseMetaData);
    const isEnterpriseKept = Boolean(urlEnterpriseName) || (keepCompanyIdentifier && isEnterpriseKnown);
    for (const key of Object.values(StorageKey)) {
      if (isEnterpriseKept && ENTERPRISE_KEYS.includes(key)) continue;
      appKeyValueStore.remove(key);
      appKeyValueStore2.remove(key);
    }
    removeSessionCookie();
    clearAppState({ keepEnterpriseInfo: isEnterpriseKept });
    reset(isEnterpriseKept);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.loggedOut);
  };
}
