import { useAppContext } from '../../../core/session/AppContext';
import type { LoginResponse } from '../../../core/session/sessionRecords';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useVisit } from '../context/VisitContext';
import { useSetSession } from './useSetSession';

/** Signs the person of the answer in. */
export function useFinishLogin() {
  const { processLoginResponse } = useAppContext();
  const { isOver } = useVisit();
  const { update } = useLoginStateContext();
  const setSession = useSetSession();
  return (answer: LoginResponse) => {
    if (isOver()) return;
    // Forgets a sign-up that was given up: its address would stand in for the one that this person has to confirm.
    appKeyValueStore.remove(StorageKey.CreateAccountData);
    update({ newAccount: undefined });
    // In this order: a session without a person would have the server asked for one.
    processLoginResponse(answer);
    if (answer.user.sessionId) setSession(answer.user.sessionId);
  };
}
