/*
 * Cancels on the server first, then reads the worker's details again and puts the fresh profile
 * into the app's state, so that state follows the server's answer.
 */
import { useAppContext } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../../ui/feedback/useSnackbarMessage';
import { cancelPendingEmailChange, getWorkerDetails } from '../../../account/api/profileCalls';

/** Drops the new e-mail address that waits for its confirmation. */
export function useCancelEmailChange() {
  const { t } = useTexts('profile');
  const { quietApi, updateProfile } = useAppContext();
  const showMessage = useSnackbarMessage();

  async function cancelEmailChange() {
    try {
      await cancelPendingEmailChange(quietApi);
      // One catch serves both calls: the state and the success message change after both have gone
      // through.
      const { tavrinProfileApi } = await getWorkerDetails(quietApi);
      updateProfile({ tavrinProfileApi });
      showMessage('success', t('profileManagement.email-change-cancelled'));
    } catch {
      showMessage('error');
    }
  }
  return { cancelEmailChange };
}
