/*
 * Explains one type of notification by what it is, when it comes and how often. Each text is
 * looked up by `jobType`, with a general one in reserve, and the only button closes the dialog.
 */
import { i18n } from '../../../i18n/i18n';
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';

interface NotificationInfoDialogProps extends DialogProps<void> {
  jobType: string;
  /**
   * Becomes the title when the type has no title of its own.
   */
  label: string;
}

/** Says what a type of notification is about. The server has more types than we have texts: the others get general ones. */
export function NotificationInfoDialog({ jobType, label, isOpen, close }: NotificationInfoDialogProps) {
  const { t } = useTexts(['onboard', 'global']);
  // Asks `exists` first, because i18next returns the key itself for a missing text. Each part
  // falls back alone, so a type with only a `what` text still gets the general `when` and
  // `frequency`.
  const describe = (part: string, general: string) => {
    const key = `onboard:NotificationInfo.${jobType}.${part}`;
    return i18n.exists(key) ? i18n.t(key) : general;
  };
  return (
    <ConfirmDialog
      isOpen={isOpen}
      title={describe('title', label)}
      description={
        <ul style={{ margin: 0, paddingInlineStart: 20, textAlign: 'start' }}>
          <li>{describe('what', t('NotificationInfo.default.what'))}</li>
          <li>{describe('when', t('NotificationInfo.default.when'))}</li>
          <li>{describe('frequency', t('NotificationInfo.default.frequency'))}</li>
        </ul>
      }
      cancelText={t('global:close')}
      onCancel={() => close()}
    />
  );
}
