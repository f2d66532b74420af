import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import type { LegalDocument } from '../../login/api/legalDocumentCalls';
import { NotificationConsentDialog } from '../../login/shared/notifications/NotificationConsentDialog';
import {
  useAcceptNotificationConsent,
  useDeclineNotificationConsent,
} from '../../login/shared/notifications/useNotificationConsent';
import { useAcknowledgeLegalDocument } from '../../login/shared/terms/useAcknowledgeLegalDocument';

interface ConsentDialogProps {
  /** Without one there is nothing to ask. */
  document?: LegalDocument;
  close: () => void;
}

/** Closed without an answer, it changes nothing. */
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
