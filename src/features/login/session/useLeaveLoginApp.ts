import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppContext } from '../../../core/session/AppContext';
import { appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useLoginState } from '../context/LoginStateContext';
import { useVisit } from '../context/VisitContext';
import { findSignedInJob } from './findSignedInJob';

interface LeaveOptions {
  /** The host's page that follows. */
  toPage?: string;
  /** The app state doesn't hold the newest employment yet. */
  hasNewEmployment?: boolean;
}

/** Gives control back to the host, with the session if there is one. */
export function useLeaveLoginApp() {
  const { getAppState, isConsole } = useAppContext();
  const state = useLoginState();
  const { isOver } = useVisit();
  return ({ toPage, hasNewEmployment = false }: LeaveOptions = {}) => {
    if (isOver()) return;
    const appState = getAppState();
    const { sessionId, employments = [] } = appState;
    // When nothing has come of the search for a further employer, all is as it was before.
    const ownEnterprise = hasNewEmployment ? undefined : state.ownEnterprise;
    // From here on the app keeps the session: when it opens the sign-in without one, nobody may be signed in.
    if (!isConsole) appKeyValueStore2.remove(StorageKey.AuthToken);
    const { enterpriseProfile = null, enterpriseMetaData = null } = ownEnterprise ?? state;
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.unmount, {
      sessionId,
      enterpriseId: findSignedInJob(appState)?.enterpriseId,
      enterpriseProfile,
      companyIdentifier: state.companyIdentifier,
      employmentsCount: employments.length + Number(hasNewEmployment),
      enterpriseMetaData,
      ...(toPage && { toPage }),
    });
  };
}
