import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../core/session/AppContext';
import { appKeyValueStore, appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useLoginStateContext } from '../context/LoginStateContext';
import { removeSessionCookie } from './sessionCookie';

/**
 * Forgets the person, here and in storage, and tells the host. The enterprise stays when a link has named it, or when
 * it is to be kept and the person had typed it.
 */
export function useLogout() {
  const { clearAppState } = useAppContext();
  const { state, reset } = useLoginStateContext();
  return ({ keepCompanyIdentifier = false } = {}) => {
    const isEnterpriseKept = Boolean(
      state.urlEnterpriseName || (keepCompanyIdentifier && state.companyIdentifier),
    );
    for (const key of Object.values(StorageKey)) {
      appKeyValueStore.remove(key);
      appKeyValueStore2.remove(key);
    }
    removeSessionCookie();
    clearAppState({ keepEnterpriseInfo: isEnterpriseKept });
    reset(isEnterpriseKept);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.loggedOut);
  };
}
