import type { ApiClient } from '../rest/ApiClient';
import { isNoConnection } from '../rest/createApiClient';
import type { AppState } from '../session/sessionRecords';
import { findEarlyAnswer } from '../store/findEarlyAnswer';
import { CLOCK_PATH, listRestrictions, PREFERENCES_PATH } from './askForConsent';
import type { ClockStatus, ConsentState, MessagingPreferencesRecord } from './consentLock';

/** What is known from the start: the preferences, when their early answer is there. */
export const findFirstConsent = (appState: Partial<AppState> = {}): ConsentState => ({
  preferences:
    findEarlyAnswer<{ record?: MessagingPreferencesRecord | null }>(PREFERENCES_PATH, appState)?.record ??
    undefined,
  hasConsent: false,
});

/**
 * Asks the server only as far as the answers make it necessary. `onPreferences` hears of the first one at once: where
 * nothing is restricted, nobody waits for the others. Fails without a connection only; any other failure is part of
 * what it gives.
 */
export async function loadConsent(
  api: ApiClient,
  onPreferences: (preferences: MessagingPreferencesRecord) => void,
): Promise<ConsentState> {
  const ask = async <Found>(path: string) => {
    const { record } = await api.get<{ record?: Found }>(path);
    if (!record) throw new Error('The answer holds no record');
    return record;
  };
  const found: ConsentState = { hasFailed: false };
  try {
    found.preferences = await ask<MessagingPreferencesRecord>(PREFERENCES_PATH);
    onPreferences(found.preferences);
    if (!listRestrictions(found.preferences).length) return found;
    found.clock = await ask<ClockStatus>(CLOCK_PATH);
    const isOpen = found.clock.isOnClock || found.clock.unrestricted;
    if (isOpen || !found.preferences.employeeOptInEnabled) return found;
    // Holds if the next call fails: the module is then locked, and the lock offers to ask the worker again.
    found.hasConsent = false;
    found.hasConsent = Boolean((await ask<{ valid?: boolean }>('v1.1/messaging/consent')).valid);
  } catch (error) {
    if (isNoConnection(error)) throw error;
    found.hasFailed = true;
  }
  return found;
}
