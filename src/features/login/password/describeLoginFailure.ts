import { isRefusal } from '../../../core/rest/createApiClient';
import { CAPTCHA_REFUSED } from '../../person/api/validateCaptcha';
import type { LoginRefusal } from '../api/signInCalls';
import { describeFailure } from '../context/describeFailure';

const loginErrorKey: Record<string, string> = {
  [CAPTCHA_REFUSED]: 'auth:could-not-verify-captcha',
  SSORequired: 'auth:sso-required',
  NoValidPermissions: 'auth:invalid-job-title',
  FailedLoginUserIsLocked: 'auth:user-has-been-locked',
  FailedLoginUserLocked: 'auth:user-has-been-locked',
};

/** What a person reads when a sign-in has failed: what to do next, in the enterprise's own words if it sent some. */
export function describeLoginFailure(error: unknown) {
  const { loginFailureContext, errorString = '' } = error as Partial<LoginRefusal>;
  const textKey = loginErrorKey[errorString] ?? (isRefusal(error) ? 'auth:invalid-credentials' : undefined);
  return loginFailureContext?.customMessage || describeFailure(error, textKey);
}
