import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { INTEGRATION_EVENTS } from '../bridge/integrationEvents';
import { useIntegrationEvent } from '../bridge/useIntegrationEvent';
import { useInterval } from '../platform/useInterval';
import { useSeenAgain } from '../platform/useSeenAgain';
import type { ApiClient } from '../rest/ApiClient';
import { useAppContext } from '../session/AppContext';
import { useAfterAppError } from '../session/useAfterAppError';
import { listRestrictions } from './askForConsent';
import { ConsentLockStatus, type ConsentState, findLockStatus, isIncomplete } from './consentLock';
import { findFirstConsent, loadConsent } from './loadConsent';
import { type MessagingPreferences, MessagingPreferencesContext } from './MessagingPreferencesContext';

const RETRY_MS = 30_000;

/**
 * Loads the preferences for its children, and again whenever the host reloads or somebody looks again after a while.
 */
export function MessagingPreferencesProvider({ children }: { children: ReactNode }) {
  const { api, quietApi, whenAnswered, appState } = useAppContext();
  const [consent, setConsent] = useState(() => findFirstConsent(appState));
  const latestRun = useRef(0);
  const isKnown = useRef(false);

  const change = useCallback(
    (changes: Partial<ConsentState>) => setConsent((previous) => ({ ...previous, ...changes })),
    [],
  );

  /** Tells whether the server could be reached. */
  const load = useCallback(async (client: ApiClient) => {
    latestRun.current += 1;
    const run = latestRun.current;
    const isFirst = (known: ConsentState) => !known.preferences && !known.hasFailed;
    const found = await loadConsent(client, (preferences) =>
      setConsent((previous) => (isFirst(previous) ? { ...previous, preferences } : previous)),
    ).catch(() => undefined);
    if (!found) return false;
    isKnown.current = true;
    // A slow answer of an earlier run must not undo what a later one has found.
    if (run !== latestRun.current) return true;
    // The answers count all at once: until then the screen stays as locked, or as open, as it was. Where one has
    // failed, the earlier answer stays.
    setConsent((previous) => {
      const next = { ...previous, ...found };
      // The same object keeps the screens below from being drawn again without news.
      return JSON.stringify(next) === JSON.stringify(previous) ? previous : next;
    });
    return true;
  }, []);
  const reload = useCallback(
    async function loadAgain() {
      if (!isKnown.current) await load(api);
      // The quiet client, for a failure must not cover what is open already. It is made good later: somebody who has
      // clocked in meanwhile waits for the lock to go.
      else if (!(await load(quietApi))) whenAnswered().then(loadAgain);
    },
    [load, api, quietApi, whenAnswered],
  );

  useEffect(() => void reload(), [reload]);
  useIntegrationEvent(INTEGRATION_EVENTS.global.reload, reload);
  // Somebody who was on the clock when they last looked may be off it by now.
  useSeenAgain(reload);
  useAfterAppError(reload);
  const hasFailed = Boolean(consent.hasFailed) && isIncomplete(consent);
  useInterval(() => load(quietApi), hasFailed ? RETRY_MS : undefined);

  const value = useMemo<MessagingPreferences>(() => {
    const { preferences = {} } = consent;
    return {
      ...preferences,
      isLoaded: Boolean(consent.preferences),
      hasFailed,
      reload,
      isChatEnabled: () => Boolean(preferences.chatEnabled),
      isAnnouncementsEnabled: () => Boolean(preferences.announcementsEnabled),
      isAnnouncementCoPilotEnabled: preferences.areAnnouncementsCoPilotEnabled,
      isModerationEnabled: () => Boolean(preferences.moderationEnabled),
      isRoleGroupsEnabled: () => Boolean(preferences.roleGroupsEnabled),
      getModuleRestricted: (module) => ({
        loading: findLockStatus(consent, module) === ConsentLockStatus.Loading,
        restricted: !consent.clock?.unrestricted && listRestrictions(preferences).includes(module),
      }),
      getConsentLockStatus: (module) => findLockStatus(consent, module),
      giveConsent: () => {
        change({ hasConsent: true });
        // When this fails, the next reload finds no consent and the worker is asked again.
        api.post('v1.1/messaging/consent').catch(() => undefined);
      },
      rejectConsent: () => change({ hasConsent: false }),
      askForConsentAgain: () => change({ hasConsent: undefined }),
    };
  }, [consent, hasFailed, reload, change, api]);

  return <MessagingPreferencesContext value={value}>{children}</MessagingPreferencesContext>;
}
