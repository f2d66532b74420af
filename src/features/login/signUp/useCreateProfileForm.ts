import { useEffect, useEffectEvent, useRef } from 'react';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { trimStringFields } from '../../../ui/forms/trimStringFields';
import { getDefaultCountryCode } from '../../../ui/forms/useLocationOptions';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { TYPING_PAUSE_MS } from '../../person/shared/accountFields/accountFieldRules';
import { resetCaptchaWidget } from '../../person/shared/captcha/captchaWidget';
import { useFormCaptcha } from '../../person/shared/captcha/useFormCaptcha';
import { describeFailure } from '../context/describeFailure';
import { useLoginState } from '../context/LoginStateContext';
import type { ProfileFormValues } from '../context/ProfileFormValues';

export interface ProfileFormOptions {
  /** What the form starts with. */
  accountData?: Partial<ProfileFormValues>;
  /** Receives the values once they are valid and the captcha is solved. When it fails, the form says why. */
  onSubmit: (values: ProfileFormValues) => unknown;
  /** Receives what has been typed when the person leaves without submitting. */
  onLeave?: (values: ProfileFormValues) => void;
  noCaptcha?: boolean;
  /** The address that the form starts with belongs to another profile. */
  hasEmailDuplicationError?: boolean;
}

export function useCreateProfileForm(options: ProfileFormOptions) {
  const { accountData = {}, onSubmit, onLeave, noCaptcha, hasEmailDuplicationError } = options;
  const { t } = useTexts('onboard');
  const { ignoreCaptcha } = useLoginState();
  const showMessage = useSnackbarMessage();
  const { siteKey, validate, obtainToken } = useFormCaptcha(noCaptcha || ignoreCaptcha);
  const form = useUnmountAwareForm<ProfileFormValues>({
    mode: 'onChange',
    delayError: TYPING_PAUSE_MS,
    defaultValues: {
      email: accountData.email ?? '',
      password: accountData.password ?? '',
      confirmPassword: accountData.confirmPassword ?? '',
      firstName: accountData.firstName ?? '',
      lastName: accountData.lastName ?? '',
      phoneNumber: accountData.phoneNumber ?? '',
      country: accountData.country || getDefaultCountryCode(),
      state: accountData.state ?? '',
      captchaToken: '',
    },
  });
  form.register('captchaToken', { validate });

  const markEmailAsTaken = () =>
    form.setError('email', { type: 'taken', message: t('account-creation.incorrect-email') });
  const hasSubmitted = useRef(false);
  const start = useEffectEvent(() => {
    if (hasEmailDuplicationError) markEmailAsTaken();
  });
  const leave = useEffectEvent(() => {
    if (hasSubmitted.current) return;
    const values = form.getValues();
    // A step forward leads to the terms again without a submit: the captcha that is solved already has to do there.
    onLeave?.({ ...values, captchaToken: values.captchaToken || accountData.captchaToken || '' });
  });
  useEffect(() => {
    start();
    return () => leave();
  }, []);

  const send = useAttempt(async (values: ProfileFormValues) => {
    hasSubmitted.current = true;
    try {
      await onSubmit(trimStringFields(values, ['email', 'firstName', 'lastName']));
    } catch (error) {
      hasSubmitted.current = false;
      if ((error as Partial<ApiErrorBody>).isEmailInUse) markEmailAsTaken();
      else showMessage('error', describeFailure(error, 'onboard:account-creation.something-went-wrong'));
      // A captcha serves once.
      form.setValue('captchaToken', '');
      resetCaptchaWidget();
    }
  });
  const submit = form.handleSubmit(async (submitted) => {
    const captchaToken = await obtainToken(submitted.captchaToken);
    // Whoever corrects an address while the captcha is on its way means the new one, if it is complete.
    if (captchaToken !== undefined && (await form.trigger()))
      await send({ ...form.getValues(), captchaToken });
  });

  return { form, submit, siteKey };
}
