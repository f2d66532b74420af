/*
 * Asks for a new e-mail address and saves it behind a captcha. On submit, save filters out an
 * unchanged address and obtains a captcha token; send trades the token for a captcha session,
 * updates the profile with it and closes the dialog with the result. A failure leaves the dialog
 * open with a fresh captcha.
 */
import { useForm } from 'react-hook-form';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { useAppContext, useTavrinProfile } from '../../../core/session/AppContext';
import { describeRefusal } from '../../../core/session/describeRefusal';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { updateTavrinProfile } from '../../person/api/profileCalls';
import { validateCaptcha } from '../../person/api/validateCaptcha';
import { AuthText } from '../../person/shared/AuthText';
import { TYPING_PAUSE_MS, useEmailFieldRules } from '../../person/shared/accountFields/accountFieldRules';
import { emailInput } from '../../person/shared/accountFields/emailInput';
import { ConsoleCaptcha } from '../../person/shared/captcha/ConsoleCaptcha';
import { resetCaptchaWidget } from '../../person/shared/captcha/captchaWidget';
import { useFormCaptcha } from '../../person/shared/captcha/useFormCaptcha';
import { EditDialog } from './EditDialog';

/** Answers with the changed profile, once the server waits for the proof of the new address. */
export function EditEmailDialog({ isOpen, close }: DialogProps<TavrinProfile>) {
  const { t } = useTexts(['onboard', 'global']);
  const { quietApi, getAppState } = useAppContext();
  const { email = '' } = useTavrinProfile();
  const rules = useEmailFieldRules();
  const showMessage = useSnackbarMessage();
  const { siteKey, validate, obtainToken } = useFormCaptcha();
  const form = useForm({
    mode: 'onChange',
    delayError: TYPING_PAUSE_MS,
    defaultValues: { email, captchaToken: '' },
  });
  // Reading both here subscribes the component to them. A captcha error doesn't disable the
  // button, since a token may still be obtained on submit.
  const { errors, isSubmitting } = form.formState;
  // No input holds the token, so it is registered by hand. That makes handleSubmit run validate
  // and puts the message in errors.captchaToken.
  form.register('captchaToken', { validate });

  const send = useAttempt(async (newEmail: string, captchaToken: string) => {
    try {
      const reCaptchaSessionId = await validateCaptcha(quietApi, { captchaToken });
      // Read after the captcha call, so that a profile that changed during the wait is used rather
      // than the one from the last render.
      const known = getAppState().profile?.tavrinProfileApi ?? {};
      const change = { newEmail, reCaptchaSessionId };
      // The change is laid over the profile that the callback receives, so its other fields are
      // kept.
      close(await updateTavrinProfile(quietApi, known, (latest) => ({ ...latest, ...change })));
    } catch (error) {
      // Only an address in use is shown at the field. Other refusals go to the snackbar.
      if ((error as Partial<ApiErrorBody>).isEmailInUse) {
        form.setError('email', { message: t('account-creation.incorrect-email') });
      } else showMessage('error', describeRefusal(error, 'onboard:account-creation.something-went-wrong'));
      // Whichever of the two calls failed, the token may be spent, so the next try needs a new
      // one. The form value and the widget have to be cleared together.
      form.setValue('captchaToken', '');
      resetCaptchaWidget();
    }
  });
  const save = form.handleSubmit(async (values) => {
    const newEmail = values.email.trim();
    if (newEmail === email) return close();
    if (!getAppState().profile?.tavrinProfileApi) return;
    const captchaToken = await obtainToken(values.captchaToken);
    // An undefined token stops the save here, with the dialog still open.
    if (captchaToken !== undefined) await send(newEmail, captchaToken);
  });
  return (
    <EditDialog
      isOpen={isOpen}
      close={() => close()}
      title={t('editing-email-title')}
      isUpdateDisabled={isSubmitting || Boolean(errors.email)}
      update={save}
    >
      <AuthTextField
        {...form.register('email', rules)}
        required
        placeholder={t('global:email')}
        errorText={errors.email?.message}
        errorLines={2}
        attributes={{ 'data-testid': 'email', ...emailInput }}
      />
      {siteKey && (
        <ConsoleCaptcha
          siteKey={siteKey}
          onChange={(token) => form.setValue('captchaToken', token, { shouldValidate: Boolean(token) })}
        />
      )}
      <AuthText as="p" small error role="alert">
        {errors.captchaToken?.message}
      </AuthText>
      <AuthText as="p" small>
        {t('editing-email-subtitle')}
      </AuthText>
    </EditDialog>
  );
}
