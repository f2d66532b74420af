import { useState } from 'react';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext } from '../../../core/session/AppContext';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { refreshEmailVerification } from '../../person/api/profileCalls';

/** Starts the confirmation of the person's e-mail address. Resolves with whether it has begun: the address may be confirmed by now. */
export function useVerifyEmail() {
  const { quietApi, getAppState, updateProfile } = useAppContext();
  const showMessage = useSnackbarMessage();
  const [loading, setLoading] = useState(false);

  const verifyEmail = useAttempt(async () => {
    setLoading(true);
    try {
      const { tavrinProfileApi: answer } = await refreshEmailVerification(quietApi);
      const known = getAppState().profile?.tavrinProfileApi;
      const { emailVerificationStatus, email: newEmail } = { ...known, ...answer };
      updateProfile({ tavrinProfileApi: { ...known, emailVerificationStatus, newEmail } });
      return emailVerificationStatus !== 'EmailVerified';
    } catch (error) {
      showMessage('error', (error as Partial<ApiErrorBody>).errorMessage);
      return false;
    } finally {
      setLoading(false);
    }
  });
  return { loading, verifyEmail };
}
