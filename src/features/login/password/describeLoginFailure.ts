import { isRefusal } from '../../../core/rest/createApiClient';
import type { LoginRefusal } from '../api/signInCalls';
import { describeFailure } from '../context/describeFailure';

const loginErrorKey: Record<string, string> = {
  SSORequired: 'auth:sso-required',
  NoValidPermissions: 'auth:invalid-job-title',
  FailedLoginUserIsLocked: 'auth:user-has-been-locked',
  FailedLoginUserLocked: 'auth:user-has-been-locked',
};

/** What a person reads when a sign-in has failed: what to do next, in the enterprise's own words if it sent some. */
export function describeLoginFailure(error: unknown, isCaptchaToBlame = false) {
  const { loginFailureContext, errorString = '' } = error as Partial<LoginRefusal>;
  const refusalKey = isRefusal(error) ? 'auth:invalid-credentials' : undefined;
  const textKey =
    loginErrorKey[errorString] ?? (isCaptchaToBlame ? 'auth:could-not-verify-captcha' : refusalKey);
  return loginFailureContext?.customMessage || describeFailure(error, textKey);
}
