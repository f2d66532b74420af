import { useAppContext } from '../../../core/session/AppContext';
import { findLatestSession } from '../../../core/session/renewals';
import { appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useVisit } from '../context/VisitContext';

/** Makes a session the app's, also for the page that follows in the same web view. */
export function useSetSession() {
  const { setSessionId } = useAppContext();
  const { isOver } = useVisit();
  return (given: string) => {
    if (isOver()) return;
    // The server may have renewed it on the way, when the sign-in took more than one step.
    const sessionId = findLatestSession(given) ?? given;
    setSessionId(sessionId);
    appKeyValueStore2.set(StorageKey.AuthToken, sessionId);
  };
}
