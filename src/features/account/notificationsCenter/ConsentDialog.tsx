import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import type { LegalDocument } from '../../person/api/legalDocumentCalls';
import { NotificationConsentDialog } from '../../person/shared/notifications/NotificationConsentDialog';
import {
  useAcceptNotificationConsent,
  useDeclineNotificationConsent,
} from '../../person/shared/notifications/useNotificationConsent';
import { useAcknowledgeLegalDocument } from '../../person/shared/useAcknowledgeLegalDocument';

interface ConsentDialogProps {
  /** Without a document there is nothing to ask, and no dialog. */
  document?: LegalDocument;
  close: () => void;
}

/** Asks whether the worker agrees to notifications. Closed without an answer, it changes nothing. */
export function ConsentDialog({ document, close }: ConsentDialogProps) {
  const accept = useAcceptNotificationConsent();
  const decline = useDeclineNotificationConsent();
  const acknowledge = useAcknowledgeLegalDocument();
  const showMessage = useSnackbarMessage();

  async function answer(isAccepted?: boolean) {
    close();
    if (isAccepted === false) await decline();
    if (!isAccepted) return;
    await accept();
    await acknowledge(document?.objectId).catch(() => showMessage('error'));
  }
  return document && <NotificationConsentDialog isOpen content={document.content ?? ''} close={answer} />;
}
