/*
 * Asks a worker to confirm leaving instant pay: approving closes the dialog with `true`,
 * cancelling closes it without a value, so the caller can simply test the result.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';

export function RereruzIdaExitDialog({ isOpen, close }: DialogProps<boolean>) {
  const { t } = useTexts('onboard');
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={t('instant-pay.are-you-sure')}
      description={t('instant-pay.if-you-change-your-mind')}
      approveText={t('instant-pay.yes-exit')}
      onApprove={() => close(true)}
      onCancel={() => close()}
    />
  );
}
