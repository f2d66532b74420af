/*
 * Shows the explanation for one contact in a dialog, as long as the parent passes an `item`; the
 * parent owns that state and clears it through `close`.
 */
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { useNotificationsCenterUnmount } from '../../person/shared/notifications/useNotificationsCenter';
import { ContactInfoExplainer } from './ContactInfoExplainer';
import type { ContactItem } from './useContactItems';

interface ContactInfoDialogProps {
  /** Without one, the dialog is closed. */
  item?: ContactItem;
  close: () => void;
}

/** The console's form of `ContactInfoPage`. */
export function ContactInfoDialog({ item, close }: ContactInfoDialogProps) {
  const { t } = useTexts('global');
  // "Continue" doesn't call `close`: it hands the contact's type to `unmount`, which ends the
  // notifications centre.
  const unmount = useNotificationsCenterUnmount();
  return (
    item && (
      <ConfirmDialog
        isOpen
        description={<ContactInfoExplainer {...item} />}
        approveText={t('continue')}
        onApprove={() => unmount(item.type)}
        onCancel={close}
      />
    )
  );
}
