import type { ApiClient } from '../rest/ApiClient';
import type { AppState } from '../session/sessionRecords';
import { findEarlyAnswer } from '../store/findEarlyAnswer';
import type { ConsentState, MessagingPreferencesRecord } from './consentLock';

const PREFERENCES = 'v1.1/messaging/preferences';

/** What is known from the start: that nothing is restricted, when the early answer says so. */
export function findFirstConsent(appState: Partial<AppState> = {}): ConsentState {
  const answer = findEarlyAnswer<{ record?: MessagingPreferencesRecord }>(PREFERENCES, appState);
  const preferences = answer?.record;
  if (!preferences || preferences.restrictedCommModules?.length)
    return { isLoading: true, restrictedModules: [] };
  return { isLoading: false, hasFailed: false, preferences, restrictedModules: [], hasConsent: false };
}

/** Asks the server only as far as the answers make it necessary. `store` takes each answer as it comes. */
export async function loadConsent(api: ApiClient, store: (changes: Partial<ConsentState>) => void) {
  const { record: preferences } = await api.get<{ record: MessagingPreferencesRecord }>(PREFERENCES);
  const restrictedModules = preferences.restrictedCommModules ?? [];
  if (!Array.isArray(restrictedModules)) throw new Error('Nobody knows what is restricted');
  store({ preferences, restrictedModules, hasConsent: false });
  if (restrictedModules.length === 0) return;

  const { record: clock } = await api.get<{ record: { isOnClock?: boolean; unrestricted?: boolean } }>(
    'worker/clockStatus',
  );
  if (clock.unrestricted) return store({ restrictedModules: [] });
  store({ clockedIn: clock.isOnClock });
  if (clock.isOnClock || !preferences.employeeOptInEnabled) return;

  const { record: consent } = await api.get<{ record: { valid?: boolean } }>('v1.1/messaging/consent');
  store({ hasConsent: Boolean(consent.valid) });
}
