import { useEffect, useEffectEvent, useState } from 'react';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import type { LegalDocument } from '../../login/api/legalDocumentCalls';
import {
  useGetNotificationConsentDocument,
  useToggleNotificationConsent,
} from '../../login/shared/notifications/useNotificationConsent';

/** What the worker has to agree to before notifications begin: asked once at the start, and by the switch. */
export function useConsentQuestion() {
  const hasAnswered = useCurrentProfile()?.isNotificationCenterConsented;
  const getDocument = useGetNotificationConsentDocument();
  const toggle = useToggleNotificationConsent();
  const showMessage = useSnackbarMessage();
  const [document, setDocument] = useState<LegalDocument>();

  const askOnce = useEffectEvent(async () => {
    // Without a document the switch remains.
    if (!hasAnswered) setDocument(await getDocument().catch(() => undefined));
  });
  useEffect(() => {
    askOnce();
  }, []);

  async function changeConsent(isWanted: boolean) {
    if (!isWanted) return toggle();
    try {
      const found = await getDocument(false);
      if (found) setDocument(found);
      else await toggle();
    } catch {
      showMessage('error');
    }
  }
  return { document, changeConsent, close: () => setDocument(undefined) };
}
