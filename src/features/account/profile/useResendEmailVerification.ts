/*
 * Asks the server for another link to the profile's `newEmail` and turns the outcome into a
 * message. Nothing is written to the session, and the caller isn't told of a failure.
 */
import { useAppContext, useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { resendVerificationEmail } from '../../person/api/emailVerificationCalls';

/** Sends the link that confirms the person's new e-mail address again, and says whether it was sent. */
export function useResendEmailVerification() {
  const { t } = useTexts('profile');
  const { quietApi } = useAppContext();
  const { newEmail } = useTavrinProfile();
  const showMessage = useSnackbarMessage();

  const resendEmailVerification = useAttempt(async () => {
    try {
      // Has to be awaited: otherwise success would show before the answer, and a failure would
      // miss the catch.
      await resendVerificationEmail(quietApi, newEmail);
      showMessage('success', t('verifyMailModal.sent-a-verification-link-to', { email: newEmail }));
    } catch {
      showMessage('error');
    }
  });
  return { resendEmailVerification };
}
