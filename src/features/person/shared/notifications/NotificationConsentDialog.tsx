/*
 * Shows a consent document in a confirm dialog and turns each way out of it into the value given
 * to `close`.
 */
import { useTexts } from '../../../../i18n/useTexts';
import { ConfirmDialog } from '../../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../../ui/dialogs/useOpenDialog';
import { SafeHtml } from '../../../../ui/html/SafeHtml';

/** Answers whether the worker agrees. A step back or a tap beside it answers nothing. */
export function NotificationConsentDialog({
  content,
  isOpen,
  close,
}: { content: string } & DialogProps<boolean>) {
  const { t } = useTexts(['notificationsCenter', 'schedule', 'global']);
  // Only the decline button gives `false`; closing otherwise gives `undefined`. Both are falsy, so
  // a caller must compare with `false` before it records a refusal.
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={t('notification-center-consent')}
      description={<SafeHtml html={content} profile="document" />}
      approveText={t('schedule:tm-schedule.accept')}
      cancelText={t('global:decline')}
      onApprove={() => close(true)}
      onCancel={() => close(false)}
      onClose={() => close()}
    />
  );
}
