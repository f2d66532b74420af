import { useTexts } from '../../../../i18n/useTexts';
import { ConfirmDialog } from '../../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../../ui/dialogs/useOpenDialog';

/** Asks before a ticket goes out again: support answers by e-mail, so only the person knows whether it has arrived. */
export function SendAgainDialog({ email, isOpen, close }: { email: string } & DialogProps<boolean>) {
  const { t } = useTexts(['feedbackForm', 'auth']);
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={t('send-again')}
      description={t('ticket-may-have-arrived', { email })}
      approveText={t('auth:resend')}
      onApprove={() => close(true)}
      onCancel={() => close()}
    />
  );
}
