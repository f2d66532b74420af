import { useAppState } from '../../../core/session/AppContext';

/** The job that the person is signed in to, found by its session. Other screens find theirs by the enterprise. */
export function useCurrentSessionEmployment() {
  const { employments, sessionId } = useAppState();
  return employments?.find((employment) => employment.sessionId === sessionId);
}
