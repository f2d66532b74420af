import { useNavigate } from 'react-router';
import { holdKeyboard } from '../../../core/platform/holdKeyboard';
import { useSignInApi } from '../../person/shared/signInApi';
import { loginWithPassword, type PasswordLogin } from '../api/signInCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useFinishLogin } from '../session/useFinishLogin';
import { useLoginFailureRedirect } from '../session/useLoginFailureRedirect';

/** Gets the token of a solved captcha, or nothing when there is none to be had. */
type ObtainToken = () => Promise<string | undefined>;

/** Signs in, or opens the step that has to come first. Fails as the server's refusal does. */
export function usePasswordLogin() {
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const followRedirect = useLoginFailureRedirect();
  const finishLogin = useFinishLogin();

  async function send(login: PasswordLogin, obtainCaptchaToken: ObtainToken, mayRetry = true) {
    // A captcha token serves once: another data centre needs a new one.
    const captchaToken = await obtainCaptchaToken();
    if (captchaToken === undefined) return undefined;
    try {
      return await loginWithPassword(api, { ...login, captchaToken });
    } catch (error) {
      const redirect = followRedirect(error);
      if (redirect === 'elsewhere') return undefined;
      if (redirect === 'retry' && mayRetry) return send(login, obtainCaptchaToken, false);
      throw error;
    }
  }

  return async (login: Pick<PasswordLogin, 'userName' | 'password'>, obtainCaptchaToken: ObtainToken) => {
    const enterpriseName = state.urlEnterpriseName || state.selectedEnterpriseName || '';
    const answer = await send({ ...login, enterpriseName }, obtainCaptchaToken);
    // No captcha was solved, or the person has been sent elsewhere. An empty answer is none of this, and fails below.
    if (answer === undefined) return;
    const { user, changePasswordRequire, isOtpSentForTrustedDevice } = answer;
    // Without a user, the next step would lead back to this form without a word.
    if (!user) throw new Error('The answer to a sign-in names nobody');
    if (changePasswordRequire) {
      update({ interruptedLogin: { answer, currentPassword: login.password } });
      navigate(LoginRoutes.PasswordExpired);
    } else if (isOtpSentForTrustedDevice) {
      update({ interruptedLogin: { answer } });
      holdKeyboard();
      navigate(LoginRoutes.TwoFactorAuthentication);
    } else if (user.sessionId) {
      finishLogin({ ...answer, user });
    } else {
      throw new Error('The answer to a sign-in has no session');
    }
  };
}
