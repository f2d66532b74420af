/*
 * Asks what shall become of a new e-mail address that nobody has confirmed yet. The two buttons
 * lead to two separate hooks, and closing the dialog in another way changes nothing. It is open
 * for as long as it is mounted, so the parent must unmount it in onClose.
 */
import { useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ConfirmDialog } from '../../../ui/dialogs/ConfirmDialog';
import { useCancelEmailChange } from './useCancelEmailChange';
import { useResendEmailVerification } from './useResendEmailVerification';

/** Sends the link for an unconfirmed e-mail address again, or drops the address. A message tells how it went. */
export function PendingEmailDialog({ onClose }: { onClose: () => void }) {
  const { t } = useTexts('profile');
  const { newEmail } = useTavrinProfile();
  const { cancelEmailChange } = useCancelEmailChange();
  const { resendEmailVerification } = useResendEmailVerification();
  // Closes first and does not wait for act, so the request may still be running when this
  // component is gone and a failure cannot bring the dialog back.
  const closeAnd = (act: () => void) => () => {
    onClose();
    act();
  };
  return (
    <ConfirmDialog
      isOpen
      description={
        <>
          <bdi>{newEmail}</bdi> {t('profileManagement.is-pending-verification')}
        </>
      }
      cancelText={t('profileManagement.cancel-change')}
      onCancel={closeAnd(cancelEmailChange)}
      approveText={t('profileManagement.resend-verification')}
      onApprove={closeAnd(resendEmailVerification)}
      onClose={onClose}
    />
  );
}
