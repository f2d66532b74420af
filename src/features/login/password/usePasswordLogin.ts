import { useNavigate } from 'react-router';
import { loginWithPassword, type PasswordLogin } from '../api/signInCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext, useSignInApi } from '../context/LoginStateContext';
import { useWhileShown } from '../context/useWhileShown';
import { useFinishLogin } from '../session/useFinishLogin';
import { useLoginFailureRedirect } from '../session/useLoginFailureRedirect';

/** Signs in, or opens the step that has to come first. Fails as the server's refusal does. */
export function usePasswordLogin() {
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const followRedirect = useLoginFailureRedirect();
  const finishLogin = useFinishLogin();
  const whileShown = useWhileShown();

  async function send(login: PasswordLogin, mayRetry = true) {
    try {
      return await whileShown(loginWithPassword(api, login));
    } catch (error) {
      const redirect = followRedirect(error);
      if (redirect === 'elsewhere') return undefined;
      if (redirect === 'retry' && mayRetry) return send(login, false);
      throw error;
    }
  }

  return async (login: Omit<PasswordLogin, 'enterpriseName'>) => {
    const enterpriseName = state.urlEnterpriseName || state.selectedEnterpriseName || '';
    const answer = await send({ ...login, enterpriseName });
    // The person has been sent elsewhere. An empty answer is none of this, and fails below.
    if (answer === undefined) return;
    const { user, changePasswordRequire, isOtpSentForTrustedDevice } = answer;
    if (changePasswordRequire) {
      update({ interruptedLogin: { answer, currentPassword: login.password } });
      navigate(LoginRoutes.PasswordExpired);
    } else if (isOtpSentForTrustedDevice) {
      update({ interruptedLogin: { answer } });
      navigate(LoginRoutes.TwoFactorAuthentication);
    } else if (user?.sessionId) {
      finishLogin({ ...answer, user });
    } else {
      throw new Error('The answer to a sign-in has no session');
    }
  };
}
