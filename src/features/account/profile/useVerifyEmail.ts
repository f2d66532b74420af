/*
 * Asks the server for the current e-mail status, stores it in the session and sends a link only if
 * the address isn't confirmed yet.
 */
import { useState } from 'react';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext } from '../../../core/session/AppContext';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { resendVerificationEmail } from '../../person/api/emailVerificationCalls';
import { refreshEmailVerification } from '../../person/api/profileCalls';

/** Has the link sent that confirms the person's e-mail address, unless it is confirmed by now. Resolves with whether it was sent. */
export function useVerifyEmail() {
  const { quietApi, getAppState, updateProfile } = useAppContext();
  const showMessage = useSnackbarMessage();
  const [loading, setLoading] = useState(false);

  const verifyEmail = useAttempt(async () => {
    setLoading(true);
    try {
      const { tavrinProfileApi: answer } = await refreshEmailVerification(quietApi);
      // Read after the answer, so that changes made during the wait are kept.
      const known = getAppState().profile?.tavrinProfileApi;
      // The answer wins over what is known: if it holds just the status EmailVerified, the known
      // address stays and no link is sent.
      const { emailVerificationStatus, email: newEmail } = { ...known, ...answer };
      updateProfile({ tavrinProfileApi: { ...known, emailVerificationStatus, newEmail } });
      if (emailVerificationStatus === 'EmailVerified') return false;
      await resendVerificationEmail(quietApi, newEmail);
      return true;
    } catch (error) {
      showMessage('error', (error as Partial<ApiErrorBody>).errorMessage);
      // False stands for a failure as well as for a confirmed address.
      return false;
    } finally {
      // Runs after the early returns, too.
      setLoading(false);
    }
  });
  return { loading, verifyEmail };
}
