/*
 * Asks for confirmation before a report: approving closes the dialog with true, cancelling closes
 * it without a value, so the caller can tell the two apart.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';

export function ReportDialog({ title, isOpen, close }: { title: string } & DialogProps<boolean>) {
  const { t } = useTexts('feed');
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={title}
      description={t('report-post-description')}
      approveText={t('report')}
      onApprove={() => close(true)}
      onCancel={() => close()}
    />
  );
}
