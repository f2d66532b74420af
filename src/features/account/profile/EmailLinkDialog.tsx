import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { type DialogProps, useOpenDialog } from '../../../ui/dialogs/useOpenDialog';

interface EmailLinkDialogProps extends DialogProps<void> {
  email?: string;
}

/** Gives the function that tells people to which new e-mail address a link has gone, for them to confirm it. */
export function useEmailLinkDialog() {
  const openDialog = useOpenDialog();
  return (email?: string) => openDialog(async () => EmailLinkDialog, { email });
}

function EmailLinkDialog({ email, isOpen, close }: EmailLinkDialogProps) {
  const { t } = useTexts(['profile', 'global']);
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={t('global:please-verify-your-email')}
      description={t('verifyMailModal.sent-a-verification-link-to', { email })}
      onApprove={() => close()}
      onClose={() => close()}
    />
  );
}
