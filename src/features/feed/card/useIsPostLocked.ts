import { CommunicationModule, ConsentLockStatus } from '../../../core/messaging/consentLock';
import { useMessagingPreferences } from '../../../core/messaging/MessagingPreferencesContext';
import type { Post } from '../api/postRecords';

/** Whether the viewer may not read the post off the clock, or has yet to agree to. */
export function useIsPostLocked({ enableOffClock }: Post) {
  const status = useMessagingPreferences().getConsentLockStatus(CommunicationModule.Newsfeed);
  return !enableOffClock && [ConsentLockStatus.AskConsent, ConsentLockStatus.Lock].includes(status);
}
