import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { cancelPendingEmailChange } from '../../person/api/profileCalls';
import { useReadProfile } from '../../person/shared/useReadProfile';

/** Drops the new e-mail address that waits for its confirmation. */
export function useCancelEmailChange() {
  const { t } = useTexts('profile');
  const { quietApi, getAppState, updateProfile } = useAppContext();
  const showMessage = useSnackbarMessage();
  const readProfile = useReadProfile();

  const cancelEmailChange = useAttempt(async () => {
    try {
      await cancelPendingEmailChange(quietApi);
      // The server has dropped the change: shows that even when the profile can't be read any more.
      if (!(await readProfile())) {
        const known = getAppState().profile?.tavrinProfileApi;
        updateProfile({ tavrinProfileApi: { ...known, newEmail: '', emailVerificationStatus: null } });
      }
      showMessage('success', t('profileManagement.email-change-cancelled'));
    } catch {
      showMessage('error');
      await readProfile();
    }
  });
  return { cancelEmailChange };
}
