import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { SafeHtml } from '../../../ui/html/SafeHtml';
import type { LegalDocument } from '../../login/api/legalDocumentCalls';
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
  const { t } = useTexts(['notificationsCenter', 'schedule', 'global']);
  const accept = useAcceptNotificationConsent();
  const decline = useDeclineNotificationConsent();
  const acknowledge = useAcknowledgeLegalDocument();
  const showMessage = useSnackbarMessage();

  async function approve() {
    close();
    await accept();
    if (document?.objectId) await acknowledge(document.objectId).catch(() => showMessage('error'));
  }
  return (
    <ConfirmDialog
      isOpen={Boolean(document)}
      title={t('notification-center-consent')}
      description={<SafeHtml html={document?.content ?? ''} profile="document" />}
      approveText={t('schedule:tm-schedule.accept')}
      cancelText={t('global:decline')}
      onApprove={approve}
      onCancel={() => {
        close();
        decline();
      }}
      onClose={close}
    />
  );
}
