import { useState } from 'react';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { isRefusal } from '../../../core/rest/createApiClient';
import { useIsConsole, useTavrinProfile } from '../../../core/session/AppContext';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { resendVerificationEmail } from '../../person/api/emailVerificationCalls';
import { TYPING_PAUSE_MS } from '../../person/shared/accountFields/accountFieldRules';
import { resetCaptchaWidget } from '../../person/shared/captcha/captchaWidget';
import { useFormCaptcha } from '../../person/shared/captcha/useFormCaptcha';
import { useResendCountdown } from '../../person/shared/resend/useResendCountdown';
import { useSignInApi } from '../../person/shared/signInApi';
import { describeFailure } from '../context/describeFailure';
import { useLoginStateContext } from '../context/LoginStateContext';

/** The address that waits for its confirmation: the link can be sent again, or to another address. */
export function useVerificationEmail() {
  const { t } = useTexts('onboard');
  const { newEmail, email, emailVerificationStatus: status } = useTavrinProfile();
  // Only then does the stored address count: with an older profile, it is left from a sign-up that was given up.
  const isNewProfile = !status || status === 'EmailPendingVerification';
  const stored = isNewProfile
    ? appKeyValueStore.get<{ email?: string }>(StorageKey.CreateAccountData)
    : undefined;
  const [target, setTarget] = useState<string>();
  const address = target || stored?.email || newEmail || email || '';
  const [isLocked, setIsLocked] = useState(true);
  const [refused, setRefused] = useState('');
  const { update } = useLoginStateContext();
  const showMessage = useSnackbarMessage();
  const { siteKey, validate, obtainToken, isToBlame } = useFormCaptcha();
  const api = useSignInApi();
  const { resendVerification, secondsToResend } = useResendCountdown({
    timerId: 'VerifyEmail',
    request: (_api, to: string, captchaToken: string) => resendVerificationEmail(api, to, captchaToken),
    cacheTimerData: useIsConsole(),
  });
  const form = useUnmountAwareForm({
    mode: 'onChange',
    delayError: TYPING_PAUSE_MS,
    // The profile may arrive after the page.
    values: { email: address, captchaToken: '' },
    resetOptions: { keepDirtyValues: true },
  });
  form.register('captchaToken', { validate });

  const sendLink = useAttempt(async (to: string, token: string) => {
    try {
      await resendVerification(to, token);
      setTarget(to);
      setIsLocked(true);
      form.reset({ email: to, captchaToken: '' }, { keepDirtyValues: false });
      // Whoever goes back to the login page signs in with this address.
      if (isNewProfile) update({ email: to });
      if (stored) appKeyValueStore.set(StorageKey.CreateAccountData, { ...stored, email: to });
    } catch (error) {
      showFailure(to, error);
      form.setValue('captchaToken', '');
    }
    resetCaptchaWidget();
  });

  async function send(to: string, captchaToken: string) {
    const token = await obtainToken(captchaToken);
    if (token !== undefined) await sendLink(to, token);
  }

  function showFailure(to: string, error: unknown) {
    const { errorString, errorMessage } = error as Partial<ApiErrorBody>;
    if (errorString !== 'INVALID_INPUT' && isToBlame(error)) {
      return showMessage('error', t('auth:could-not-verify-captcha'));
    }
    // Unless the server has said no, there is nothing wrong with the address.
    if (to === address || !isRefusal(error)) return showMessage('error', describeFailure(error));
    setRefused(to);
    const reason = errorMessage || t('unknown-error');
    form.setError('email', { message: t('account-creation.user-already-exists', { error: reason }) });
  }

  return {
    form,
    siteKey,
    secondsToResend,
    address,
    isLocked,
    setIsLocked,
    /** Sends the link to the address in the field, or to the one before when this one was refused. */
    resend: form.handleSubmit(({ email, captchaToken }) =>
      send(email.trim() === refused ? address : email.trim(), captchaToken),
    ),
    /** Takes a changed address. */
    save: form.handleSubmit(({ email, captchaToken }) =>
      email.trim() === address ? setIsLocked(true) : send(email.trim(), captchaToken),
    ),
  };
}
