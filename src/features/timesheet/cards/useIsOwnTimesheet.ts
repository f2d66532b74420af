import { useCurrentProfile } from '../../../core/session/AppContext';

/**
 * Whether hours are those of whoever has signed in, who alone gives their word on them. Apps name a worker by either of two
 * ids, and name nobody when they mean the person at the phone.
 */
export function useIsOwnTimesheet(shownWorkerId?: string) {
  const profile = useCurrentProfile();
  return !shownWorkerId || [profile?.memberId, profile?.workerId].includes(shownWorkerId);
}
