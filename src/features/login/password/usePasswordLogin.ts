import { useNavigate } from 'react-router';
import { holdKeyboard } from '../../../core/platform/holdKeyboard';
import { useSignInApi } from '../../person/shared/signInApi';
import { loginWithPassword, type PasswordLogin } from '../api/signInCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { useFinishLogin } from '../session/useFinishLogin';
import { useLoginFailureRedirect } from '../session/useLoginFailureRedirect';

interface LoginFields {
  /** Gets the token of a solved captcha, or nothing when there is none to be had. */
  obtainToken: () => Promise<string | undefined>;
  /** Read once there is a token: by then, somebody else may have typed their name over that of the one before. */
  read: () => Pick<PasswordLogin, 'userName' | 'password'>;
}

/** Signs in, or opens the step that has to come first. Fails as the server's refusal does. */
export function usePasswordLogin() {
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const followRedirect = useLoginFailureRedirect();
  const finishLogin = useFinishLogin();

  async function send(fields: LoginFields, mayRetry = true) {
    // A captcha token serves once: another data centre needs a new one.
    const captchaToken = await fields.obtainToken();
    if (captchaToken === undefined) return undefined;
    const enterpriseName = state.urlEnterpriseName || state.selectedEnterpriseName || '';
    const login = fields.read();
    try {
      const answer = await loginWithPassword(api, { ...login, enterpriseName, captchaToken });
      return { answer, currentPassword: login.password };
    } catch (error) {
      const redirect = followRedirect(error);
      if (redirect === 'elsewhere') return undefined;
      if (redirect === 'retry' && mayRetry) return send(fields, false);
      throw error;
    }
  }

  return async (fields: LoginFields) => {
    const sent = await send(fields);
    // No captcha was solved, or the person has been sent elsewhere.
    if (!sent) return;
    const { answer, currentPassword } = sent;
    const { user, changePasswordRequire, isOtpSentForTrustedDevice } = answer;
    // Without a user, the next step would lead back to this form without a word.
    if (!user) throw new Error('The answer to a sign-in names nobody');
    if (changePasswordRequire) {
      update({ interruptedLogin: { answer, currentPassword } });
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
