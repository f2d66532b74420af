import type { Session } from '../session/createSession';
import type { MessagingPreferencesRecord } from './consentLock';

export const PREFERENCES_PATH = 'v1.1/messaging/preferences';
export const CLOCK_PATH = 'worker/clockStatus';

export const listRestrictions = (preferences?: MessagingPreferencesRecord) =>
  [preferences?.restrictedCommModules ?? []].flat();

/**
 * Asks whether the newsfeed, chats and announcements may be read now. Only some enterprises make that depend on the
 * clock.
 */
export async function askForConsent({ askEarly }: Session) {
  const answer = (await askEarly(PREFERENCES_PATH)) as { record?: MessagingPreferencesRecord } | undefined;
  if (listRestrictions(answer?.record).length) await askEarly(CLOCK_PATH);
}
