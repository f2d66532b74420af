import { CommunicationModule, isLocked } from '../../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import type { Post } from '../api/postRecords';

/** Whether the viewer may not read the post off the clock, or has yet to agree to. */
export function useIsPostLocked({ enableOffClock }: Post) {
  const { getConsentLockStatus } = useMessagingPreferences();
  return !enableOffClock && isLocked(getConsentLockStatus(CommunicationModule.Newsfeed));
}
