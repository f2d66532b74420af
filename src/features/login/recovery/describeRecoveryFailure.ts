/*
 * Picks the message for a failed recovery, from the most telling cause to the least: the captcha,
 * a status with its own text, a time to wait, then the general failure text.
 */
import { moment } from '../../../core/dates/moment';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { findFailureTextKey } from '../context/describeFailure';

const TEXT_KEYS: Record<number, string> = {
  400: 'auth:incorrect-credentials',
  404: 'auth:oops-we-could-not-find-your-account',
};

interface FailureText {
  errorTranslationKey: string;
  translationData?: { count: number };
}

/** The text that says why nothing was sent. After too many attempts the server names the time to wait as `record`. */
export function describeRecoveryFailure(error: unknown, isCaptchaToBlame: boolean): FailureText {
  const { status = 0, record } = error as Partial<ApiErrorBody>;
  // A 404 or a time to wait explains itself, so neither is put down to the captcha.
  if (isCaptchaToBlame && status !== 404 && !record)
    return { errorTranslationKey: 'auth:could-not-verify-captcha' };
  const textKey = TEXT_KEYS[status];
  // A missing `record` counts as zero seconds. A wait of `00:01:30` gives 90 seconds and reads as
  // 1 minute, since minutes are rounded down; exactly 60 still reads as 60 seconds.
  const seconds = textKey ? 0 : Math.floor(moment.duration(record as string | undefined).asSeconds());
  if (seconds > 60) {
    const count = Math.floor(seconds / 60);
    return { errorTranslationKey: 'auth:too-many-attempts-try-again-in-x-min', translationData: { count } };
  }
  if (seconds > 0) {
    const count = seconds;
    return { errorTranslationKey: 'auth:too-many-attempts-try-again-in-x-sec', translationData: { count } };
  }
  return { errorTranslationKey: findFailureTextKey(error, textKey) };
}
