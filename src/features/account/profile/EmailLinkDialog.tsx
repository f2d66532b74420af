import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { type DialogProps, openDialog } from '../../../ui/dialogs/openDialog';

interface EmailLinkDialogProps extends DialogProps<void> {
  email?: string;
}

/** Says where the link has gone that confirms a new e-mail address. */
export const openEmailLinkDialog = (email?: string) => openDialog(async () => EmailLinkDialog, { email });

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
