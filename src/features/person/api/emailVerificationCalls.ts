import type { ApiClient } from '../../../core/rest/ApiClient';
import { buildQuery } from '../../../core/rest/buildQuery';
import { validateCaptcha } from './validateCaptcha';

/**
 * Sends the link that confirms an e-mail address again: to the given one, else to the profile's. Refused with the
 * `errorString` "INVALID_INPUT" when the address can't be taken.
 */
export async function resendVerificationEmail(api: ApiClient, email?: string, captchaToken?: string) {
  const reCaptchaSessionId = await validateCaptcha(api, { captchaToken });
  const query = buildQuery({
    email: email || undefined,
    reCaptchaSessionId: reCaptchaSessionId || undefined,
  });
  return api.post(`user/v2/resendVerificationEmail?${query}`, { enterpriseId: '' });
}

/** Confirms an address with the key of its link. Refused with "EmailVerificationTimeExpired" when the link is too old. */
export function verifyEmailByKey(api: ApiClient, emailVerificationKey: string, enterpriseName?: string) {
  return api.post<{ engagementAdded?: boolean }>(
    'user/verifyEmail',
    { level: 'Enterprise', record: { emailVerificationKey, enterpriseName } },
    { enterpriseId: '', sessionId: '' },
  );
}
