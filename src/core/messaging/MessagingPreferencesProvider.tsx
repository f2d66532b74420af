import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { INTEGRATION_EVENTS } from '../bridge/integrationEvents';
import { useIntegrationEvent } from '../bridge/useIntegrationEvent';
import { useAppContext } from '../session/AppContext';
import { ConsentLockStatus, type ConsentState, findLockStatus } from './consentLock';
import { findFirstConsent, loadConsent } from './loadConsent';
import { type MessagingPreferences, MessagingPreferencesContext } from './MessagingPreferencesContext';

/** Loads the preferences for its children, and again whenever the host reloads. */
export function MessagingPreferencesProvider({ children }: { children: ReactNode }) {
  const { api, appState } = useAppContext();
  const [consent, setConsent] = useState(() => findFirstConsent(appState));
  const latestRun = useRef(0);

  const change = useCallback(
    (changes: Partial<ConsentState>) => setConsent((previous) => ({ ...previous, ...changes })),
    [],
  );

  const reload = useCallback(async () => {
    latestRun.current += 1;
    const run = latestRun.current;
    // All at once at the end: until then the screen stays as locked, or as open, as it was.
    const found: Partial<ConsentState> = { isLoading: false, hasFailed: false };
    // The REST client has reported the failure. What could not be loaded stays locked.
    await loadConsent(api, (changes) => Object.assign(found, changes)).catch(() => {
      found.hasFailed = true;
    });
    // A slow answer of an earlier run must not undo what a later one has found.
    if (run !== latestRun.current) return;
    setConsent((previous) => {
      const wasComplete = previous.preferences && !previous.hasFailed;
      if (found.hasFailed && wasComplete) return previous;
      const next = { ...previous, ...found };
      // The screen draws again only for news.
      return JSON.stringify(next) === JSON.stringify(previous) ? previous : next;
    });
  }, [api]);

  useEffect(() => void reload(), [reload]);
  useIntegrationEvent(INTEGRATION_EVENTS.global.reload, reload);

  const value = useMemo<MessagingPreferences>(() => {
    const { preferences = {}, isLoading, restrictedModules } = consent;
    return {
      ...preferences,
      isLoaded: Boolean(consent.preferences),
      hasFailed: (module) =>
        Boolean(consent.hasFailed) && findLockStatus(consent, module) === ConsentLockStatus.Lock,
      reload,
      isChatEnabled: () => Boolean(preferences.chatEnabled),
      isAnnouncementsEnabled: () => Boolean(preferences.announcementsEnabled),
      isAnnouncementCoPilotEnabled: preferences.areAnnouncementsCoPilotEnabled,
      isModerationEnabled: () => Boolean(preferences.moderationEnabled),
      isRoleGroupsEnabled: () => Boolean(preferences.roleGroupsEnabled),
      getModuleRestricted: (module) => ({
        loading: isLoading,
        restricted: restrictedModules.includes(module),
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
  }, [consent, reload, change, api]);

  return <MessagingPreferencesContext value={value}>{children}</MessagingPreferencesContext>;
}
