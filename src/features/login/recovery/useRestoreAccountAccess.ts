import { useState } from 'react';
import { useNavigate } from 'react-router';
import { IdpType } from '../../../core/vocabulary/IdpType';
import { RetrieveMethod } from '../../../core/vocabulary/RetrieveMethod';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { resetCaptchaWidget } from '../../person/shared/captcha/captchaWidget';
import { useFormCaptcha } from '../../person/shared/captcha/useFormCaptcha';
import { useSignInApi } from '../../person/shared/signInApi';
import { requestForgotLoginInfo } from '../api/recoveryCalls';
import { ForgotLoginInfoRoutes } from '../context/LoginRoutes';
import { useLoginFailureRedirect } from '../session/useLoginFailureRedirect';
import { describeRecoveryFailure } from './describeRecoveryFailure';

interface RecoveryOptions {
  /** Otherwise it is the user name that is forgotten. */
  isForgetPassword: boolean;
  /** People who sign in through Google or Apple are told so, in place of getting a code. */
  searchForSocialLoginAccount: boolean;
}

/** One of `email` and `phone` is filled in. */
interface RecoveryForm {
  lastName: string;
  email?: string;
  phone?: string;
  /** From a captcha within the page. Without a token, the host shows a captcha of its own. */
  captchaToken?: string;
}

/** Has the server send a forgotten user name or a reset code, and opens the page that says what comes next. */
export function useRestoreAccountAccess(options: RecoveryOptions) {
  const { isForgetPassword, searchForSocialLoginAccount } = options;
  const api = useSignInApi();
  const navigate = useNavigate();
  const { obtainToken, isToBlame, ...captcha } = useFormCaptcha();
  const followRedirect = useLoginFailureRedirect();
  const [failure, setFailure] = useState<ReturnType<typeof describeRecoveryFailure>>();

  async function send({ lastName, email, phone = '', ...form }: RecoveryForm) {
    const captchaToken = await obtainToken(form.captchaToken);
    if (captchaToken === undefined) return undefined;
    const request = {
      lastName: lastName.trim(),
      phoneOrEmail: (email || phone).trim(),
      retrieveMethod: email ? RetrieveMethod.Email : RetrieveMethod.SMS,
      isSocialLoginEnabled: searchForSocialLoginAccount,
    };
    const kind = isForgetPassword ? 'password' : 'userName';
    const answer = await requestForgotLoginInfo(api, { ...request, captchaToken }, kind);
    // Some refusals come with a good status.
    if (answer.errorMessage) throw answer;
    const { idpType, retrieveMethod = request.retrieveMethod } = answer.record ?? {};
    return { ...request, idpType, retrieveMethod };
  }

  async function sendOrFollow(form: RecoveryForm) {
    try {
      return await send(form);
    } catch (error) {
      const redirect = followRedirect(error, `#${ForgotLoginInfoRoutes.Main}`);
      if (redirect === 'elsewhere') return undefined;
      if (redirect === 'retry') return send(form);
      throw error;
    }
  }

  const restoreAccountAccess = useAttempt(async (form: RecoveryForm) => {
    setFailure(undefined);
    try {
      const result = await sendOrFollow(form);
      if (!result) return;
      navigate(findNextPage(result.idpType), { state: { ...result, isForgetPassword } });
    } catch (error) {
      resetCaptchaWidget();
      setFailure(describeRecoveryFailure(error, isToBlame(error)));
    }
  });

  function findNextPage(idpType?: IdpType) {
    const hasProvider = idpType === IdpType.Google || idpType === IdpType.Apple;
    if (hasProvider && searchForSocialLoginAccount)
      return ForgotLoginInfoRoutes.LogInWithYourIdentifyProvider;
    return isForgetPassword ? ForgotLoginInfoRoutes.EnterResetCode : ForgotLoginInfoRoutes.Success;
  }

  return { restoreAccountAccess, captcha, ...failure };
}
