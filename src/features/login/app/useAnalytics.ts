import { useCallback, useEffect, useMemo, useState } from 'react';
import { useLocation } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { addScript } from '../../../core/platform/addScript';
import { useAppState, useIsMobile } from '../../../core/session/AppContext';
import { findResetCode } from '../context/findResetCode';
import { useOnceWhen } from '../session/useOnceWhen';
import { ANALYTICS_SCRIPT_URL, describeVisitor } from './analytics';

/** Tells the analytics service who is on which page. The console has a service of its own. */
export function useAnalytics() {
  const { themeName, profile, business, enterpriseData } = useAppState();
  const { pathname } = useLocation();
  // The service reads the page's address, too, and must not see a reset code: with a last name, that opens the account.
  // The code leaves the address at once.
  const hasCode = Boolean(findResetCode(pathname));
  const isMobile = useIsMobile();
  const [isReady, setIsReady] = useState(() => Boolean(window.pendo));
  const markReady = useCallback(() => setIsReady(true), []);
  useIntegrationEvent(INTEGRATION_EVENTS.pendo.pendoReady, markReady);

  const records = useMemo(
    () => describeVisitor({ themeName, profile, business, enterpriseData }, pathname),
    [themeName, profile, business, enterpriseData, pathname],
  );
  useOnceWhen(isMobile && !isReady, async () => {
    if (!ANALYTICS_SCRIPT_URL) return;
    // Signing in works as well without it.
    await addScript(ANALYTICS_SCRIPT_URL).catch(() => {});
    window.pendo?.initialize(records);
    markReady();
  });
  useEffect(() => {
    if (isReady && !hasCode) window.pendo?.identify(records);
  }, [isReady, hasCode, records]);
}
