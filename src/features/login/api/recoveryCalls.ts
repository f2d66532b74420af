import type { ApiClient } from '../../../core/rest/ApiClient';
import type { IdpType } from '../../../core/vocabulary/IdpType';
import type { RetrieveMethod } from '../../../core/vocabulary/RetrieveMethod';
import { validateCaptcha } from '../../person/api/validateCaptcha';

/** Whose user name or password is forgotten, and how the help reaches them. */
export interface ForgotLoginInfo {
  lastName: string;
  phoneOrEmail: string;
  retrieveMethod: RetrieveMethod;
  /** Also finds people who sign in through Google or Apple. */
  isSocialLoginEnabled: boolean;
  captchaToken?: string;
}

export interface ForgotLoginInfoAnswer {
  /** `idpType` names the provider that the person signs in through. */
  record?: { idpType?: IdpType; retrieveMethod?: RetrieveMethod; [field: string]: unknown };
  [field: string]: unknown;
}

/** Has the server send the user name, or a code for a new password. */
export async function requestForgotLoginInfo(
  api: ApiClient,
  record: ForgotLoginInfo,
  kind: 'userName' | 'password',
) {
  const reCaptchaSessionId = await validateCaptcha(api, record);
  return api.post<ForgotLoginInfoAnswer>(`user/v2/${kind}/forgot`, {
    record: { ...record, reCaptchaSessionId },
  });
}

export function verifyResetCode(api: ApiClient, body: { resetCode: string; lastName: string }) {
  return api.post('user/resetCode/verify', body);
}

/** `code` is the reset code. */
export function resetPassword(
  api: ApiClient,
  body: { newPassword: string; confirmPassword: string; code: string },
) {
  return api.post('user/password/reset', body);
}
