import type { ApiClient } from '../../../core/rest/ApiClient';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isNoConnection } from '../../../core/rest/createApiClient';

const CAPTCHA_REFUSED = 'CaptchaRefused';

/** Whether a request failed because its captcha was not accepted. */
export const isCaptchaRefused = (error: unknown) =>
  (error as Partial<ApiErrorBody>).errorString === CAPTCHA_REFUSED;

/** Trades the token of a solved captcha for the id that the guarded request carries: an empty one without a token. */
export async function validateCaptcha(api: ApiClient, { captchaToken }: { captchaToken?: string }) {
  if (!captchaToken) return '';
  try {
    const answer = await api.post<{ record: { reCaptchaSessionId: string } }>('recaptcha/validate', {
      captchaToken,
    });
    const { reCaptchaSessionId } = answer.record;
    // Without it the next request would be refused, and a right password called wrong.
    if (!reCaptchaSessionId) throw new Error('The answer to a captcha holds no id');
    return reCaptchaSessionId;
  } catch (error) {
    throw isNoConnection(error) ? error : { ...(error as ApiErrorBody), errorString: CAPTCHA_REFUSED };
  }
}
