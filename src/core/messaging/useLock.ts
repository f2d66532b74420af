import { type CommunicationModule, ConsentLockStatus } from './consentLock';
import { useMessagingPreferences } from './MessagingPreferencesContext';

/**
 * Whether this person may not read a module now, or one post or announcement of it. What isn't known yet counts as
 * locked: show nothing of it until `isKnown`.
 */
export function useLock(module: CommunicationModule, content?: { enableOffClock?: boolean }) {
  const status = useMessagingPreferences().getConsentLockStatus(module);
  const isFree = Boolean(content?.enableOffClock);
  return {
    isLocked: !isFree && status !== ConsentLockStatus.View,
    isKnown: isFree || status !== ConsentLockStatus.Loading,
  };
}
