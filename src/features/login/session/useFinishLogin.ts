import { useAppContext } from '../../../core/session/AppContext';
import type { LoginResponse } from '../../../core/session/sessionRecords';
import { useVisit } from '../context/VisitContext';
import { useSetSession } from './useSetSession';

/** Signs the person of the answer in. */
export function useFinishLogin() {
  const { processLoginResponse } = useAppContext();
  const { isOver } = useVisit();
  const setSession = useSetSession();
  return (answer: LoginResponse) => {
    if (isOver()) return;
    // In this order: a session without a person would have the server asked for one.
    processLoginResponse(answer);
    if (answer.user.sessionId) setSession(answer.user.sessionId);
  };
}
