/*
 * Asks the worker to go to the phone's settings. It opens nothing itself: approval closes it with
 * `true`, cancelling closes it without a value, and whoever opened it acts on that.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../ui/dialogs/openDialog';

/** The phone holds notifications back: only its own settings let them through. */
export function NotificationSettingsDialog({ isOpen, close }: DialogProps<boolean>) {
  const { t } = useTexts('notificationsCenter');
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={t('enable-notifications')}
      description={t('to-enable-notifications-enable-go-to-settings')}
      approveText={t('open-settings')}
      onApprove={() => close(true)}
      onCancel={() => close()}
    />
  );
}
