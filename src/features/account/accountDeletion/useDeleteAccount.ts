import { useNavigate } from 'react-router';
import { holdKeyboard } from '../../../core/platform/holdKeyboard';
import { useIsShown } from '../../../core/platform/useIsShown';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useDeleteProfileMutation, useTriggerDeletionFlowMutation } from '../api/deleteAccountApi';
import { useSecurityCenterActions } from '../state/securityCenterSlice';
import { DeleteAccountRoute } from './DeleteAccountRoute';

/** Asks the server whether the account may go, then leads on to a code, to the last page, or to the reason why not. */
export function useDeleteAccount() {
  const { t } = useTexts('auth');
  const navigate = useNavigate();
  const showMessage = useSnackbarMessage();
  const finish = useFinishDeletion();
  const [triggerDeletionFlow, check] = useTriggerDeletionFlowMutation();
  const [deleteProfile, deletion] = useDeleteProfileMutation();
  const isShown = useIsShown();

  const deleteAccount = useAttempt(async () => {
    let isDeleting = false;
    const releaseKeyboard = holdKeyboard();
    try {
      const { canDeleteAccount, skip2Fa } = await triggerDeletionFlow().unwrap();
      const needsCode = canDeleteAccount && !skip2Fa;
      if (!needsCode || !isShown()) releaseKeyboard();
      // Whoever has gone back meanwhile keeps the account.
      if (!isShown()) return;
      if (!canDeleteAccount) navigate(DeleteAccountRoute.UnableToDeleteAccount);
      else if (needsCode) navigate(DeleteAccountRoute.TwoFactorAuthentication);
      else {
        isDeleting = true;
        await deleteProfile().unwrap();
        finish();
      }
    } catch (error) {
      releaseKeyboard();
      // Without an answer, nobody knows whether the account has gone. If it has, the next call ends the session.
      const isUnknown = isDeleting && typeof (error as AppCallError).status !== 'number';
      if (isUnknown) showMessage('error', t('global:please-check-your-internet-connection-and-try-again'));
      else showMessage('error', t('account-deletion.could-not-delete-your-account-please-try-again-later'));
    }
  });
  // The button stays busy after a good check: the next page or the deletion follows at once.
  const isBusy = check.isLoading || deletion.isLoading || (check.isSuccess && !deletion.isError);
  return { deleteAccount, isBusy };
}

/** Gives the function to call once the account has gone: it shows the last page. */
export function useFinishDeletion() {
  const { setIsAccountDeleted, setShowDeleteAccountModal } = useSecurityCenterActions();
  const navigate = useNavigate();
  return () => {
    setIsAccountDeleted(true);
    // Opens the page again for somebody who has gone back meanwhile: they have to know.
    setShowDeleteAccountModal(true);
    navigate(DeleteAccountRoute.AccountDeleted);
  };
}
