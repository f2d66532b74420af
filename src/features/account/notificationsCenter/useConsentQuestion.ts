import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import type { LegalDocument } from '../../person/api/legalDocumentCalls';
import {
  useGetNotificationConsentDocument,
  useToggleNotificationConsent,
} from '../../person/shared/notifications/useNotificationConsent';

/** Asks the worker to agree to notifications: once at the start, and whenever the switch is turned on. */
export function useConsentQuestion() {
  const hasAnswered = useCurrentProfile()?.isNotificationCenterConsented;
  const getDocument = useGetNotificationConsentDocument();
  const toggle = useToggleNotificationConsent();
  const showMessage = useSnackbarMessage();
  const [document, setDocument] = useState<LegalDocument>();
  /** Counts the taps on the switch: a question that arrives after another tap is out of date. */
  const taps = useRef(0);

  const askOnce = useEffectEvent(async (signal: AbortSignal) => {
    if (hasAnswered) return;
    // When the question can't be loaded, people still have the switch.
    const found = await getDocument().catch(() => undefined);
    if (!signal.aborted && !taps.current) setDocument(found);
  });
  useEffect(() => {
    const controller = new AbortController();
    askOnce(controller.signal);
    return () => controller.abort();
  }, []);

  async function changeConsent(isWanted: boolean) {
    const tap = ++taps.current;
    if (!isWanted) return toggle();
    try {
      const found = await getDocument(false);
      if (tap !== taps.current) return;
      if (found) setDocument(found);
      else await toggle();
    } catch {
      showMessage('error');
    }
  }
  return { document, changeConsent, close: () => setDocument(undefined) };
}
