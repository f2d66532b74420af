import { useCurrentProfile } from '../../../core/session/AppContext';

/**
 * Whether the shown hours are those of the person who has signed in: nobody else may attest them. Apps name a worker by
 * either of two ids, and name nobody when they mean the person at the phone.
 */
export function useIsOwnTimesheet(shownWorkerId?: string) {
  const profile = useCurrentProfile();
  return !shownWorkerId || [profile?.memberId, profile?.workerId].includes(shownWorkerId);
}
