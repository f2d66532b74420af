import type { AppCallError } from '../../../../core/store/appBaseQuery';
import { i18n } from '../../../../i18n/i18n';

/** The key of what people read, by the server's `errorMessage`. */
const codeErrorKey: Record<string, string> = {
  'OTP mismatch': 'auth:2FA.invalid-code-please-try-again',
  'OTP expired': 'auth:2FA.code-expired-click-the-resend-button',
};

/** Why a code was not accepted: in a message that passes by, and in the line below the boxes, which stays. */
export function describeCodeFailure(error: unknown) {
  const { errorString, errorMessage = '' } = (error as AppCallError).data ?? {};
  const textKey = codeErrorKey[errorMessage];
  const standardText = i18n.t(textKey ?? 'auth:2FA.could-not-verify-the-code-please-try-again');
  return { message: (!textKey && errorMessage) || standardText, line: errorString || standardText };
}
