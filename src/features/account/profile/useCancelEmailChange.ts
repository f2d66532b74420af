import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { cancelPendingEmailChange, getWorkerDetails } from '../../person/api/profileCalls';

/** Drops the new e-mail address that waits for its confirmation. */
export function useCancelEmailChange() {
  const { t } = useTexts('profile');
  const { quietApi, getAppState, updateProfile } = useAppContext();
  const showMessage = useSnackbarMessage();

  const cancelEmailChange = useAttempt(async () => {
    try {
      await cancelPendingEmailChange(quietApi);
      // The change has gone, also when the signal has.
      const details = await getWorkerDetails(quietApi).catch(() => undefined);
      const known = {
        ...getAppState().profile?.tavrinProfileApi,
        newEmail: '',
        emailVerificationStatus: null,
      };
      updateProfile({ tavrinProfileApi: details?.tavrinProfileApi ?? known });
      showMessage('success', t('profileManagement.email-change-cancelled'));
    } catch {
      showMessage('error');
    }
  });
  return { cancelEmailChange };
}
