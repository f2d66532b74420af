import { useAppContext } from '../../../core/session/AppContext';
import { appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useVisit } from '../context/VisitContext';

/** Makes a session the app's, also for the page that follows in the same web view. */
export function useSetSession() {
  const { setSessionId } = useAppContext();
  const { isOver } = useVisit();
  return (sessionId: string) => {
    if (isOver()) return;
    setSessionId(sessionId);
    appKeyValueStore2.set(StorageKey.AuthToken, sessionId);
  };
}
