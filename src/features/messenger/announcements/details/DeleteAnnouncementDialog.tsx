/*
 * Asks before a deletion and answers through `close`: true on approval and nothing on cancel,
 * which `useDeleteAnnouncement` takes as a no.
 */
import { useTexts } from '../../../../i18n/useTexts';
import { ConfirmDialog } from '../../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../../ui/dialogs/useOpenDialog';

export function DeleteAnnouncementDialog({ isOpen, close }: DialogProps<boolean>) {
  const { t } = useTexts('messenger');
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={t('delete-announcement-title')}
      description={t('delete-announcement-description')}
      approveText={t('delete')}
      onApprove={() => close(true)}
      onCancel={() => close()}
    />
  );
}
