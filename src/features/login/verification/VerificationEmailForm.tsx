/*
 * Draws the form that useVerificationEmail drives: the address field, the captcha where there is a
 * site key, and the button that sends the link again. The lock and the field values come in
 * through the props, so the form keeps no state of its own. While the address is locked, Enter
 * sends the link again and the field's action unlocks it; unlocked, both save the address instead.
 * A running countdown disables the action and the button.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import { isValidEmailTrimmed, useEmailFieldRules } from '../../person/shared/accountFields/accountFieldRules';
import { emailInput } from '../../person/shared/accountFields/emailInput';
import { ConsoleCaptcha } from '../../person/shared/captcha/ConsoleCaptcha';
import { ResendCountdownText } from '../../person/shared/resend/ResendCountdownText';
import { AuthForm } from '../layout/AuthForm';
import type { useVerificationEmail } from './useVerificationEmail';

/**
 * Follows the hook's return type, so the page can spread the whole result into the form.
 */
interface VerificationEmailFormProps extends ReturnType<typeof useVerificationEmail> {
  hideEmailInput?: boolean;
}

/** Sends the link again, or to another address. */
export function VerificationEmailForm(props: VerificationEmailFormProps) {
  const { form, siteKey, secondsToResend, isLocked, setIsLocked, save, resend, hideEmailInput } = props;
  const { t } = useTexts(['onboard', 'auth', 'global']);
  const { errors, isSubmitting } = form.formState;
  const emailRules = useEmailFieldRules();
  const isCounting = secondsToResend > 0;
  // Watching the field redraws the form as the person types, so the buttons follow the address.
  // With 12 seconds left even a valid address can't be sent; at 0 it can.
  const canSend = isValidEmailTrimmed(form.watch('email')) && !isCounting;
  return (
    <AuthForm noValidate onSubmit={isLocked ? resend : save}>
      {!hideEmailInput && (
        <AuthTextField
          {...form.register('email', emailRules)}
          placeholder={t('global:email')}
          errorText={errors.email?.message}
          readOnly={isLocked || isCounting}
          endAdornment={
            <Action
              data-testid="toggle-email-editing"
              disabled={!canSend || isSubmitting}
              onClick={isLocked ? () => setIsLocked(false) : save}
            >
              {isLocked ? t('global:edit') : t('global:save')}
            </Action>
          }
          attributes={{
            'data-testid': 'email',
            ...emailInput,
          }}
        />
      )}
      {siteKey && (
        <ConsoleCaptcha
          siteKey={siteKey}
          onChange={(token) => {
            // Validating at once runs the rule registered for the token, so the message below
            // doesn't stay behind until the next submit.
            form.setValue('captchaToken', token, { shouldValidate: true });
            // An empty token leaves the lock as it is.
            if (token) setIsLocked(false);
          }}
        />
      )}
      <AuthText as="p" small error role="alert">
        {errors.captchaToken?.message}
      </AuthText>
      <AuthText as="p" small>
        {t('auth:please-go-to-your-inbox')}
      </AuthText>
      <ClassicBigButton
        purple
        loading={isSubmitting}
        disabled={!canSend}
        onClick={resend}
        id="verify-email-resend-button"
        data-testid="resend"
      >
        {t('auth:resend')}
      </ClassicBigButton>
      {isCounting && (
        <AuthText as="p" small data-testid="seconds-to-resend">
          <ResendCountdownText secondsToResend={secondsToResend} />
        </AuthText>
      )}
    </AuthForm>
  );
}

const Action = styled(AuthLinkText)({ marginInlineStart: 12 });
