import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { AuthForm } from '../layout/AuthForm';
import { ConsoleCaptcha } from '../shared/captcha/ConsoleCaptcha';
import { useLoginForm } from './useLoginForm';

export function LoginForm() {
  const { t } = useTexts('auth');
  const { register, submit, errors, message, isBusy, siteKey, setCaptchaToken } = useLoginForm();
  return (
    <AuthForm noValidate onSubmit={submit}>
      <AuthTextField
        {...register('userName', { required: t('onboard:account-creation.field-required') })}
        placeholder={t('email-username-or-customer')}
        errorText={errors.userName?.message}
        autoComplete="username"
        attributes={{ 'data-testid': 'username', autoCapitalize: 'none', spellCheck: false }}
      />
      <AuthTextField
        {...register('password', { required: t('password-is-required') })}
        type="password"
        placeholder={t('global:password')}
        errorText={errors.password?.message}
        autoComplete="current-password"
        attributes={{ 'data-testid': 'password' }}
      />
      {siteKey && <ConsoleCaptcha siteKey={siteKey} onChange={setCaptchaToken} />}
      <Message role="alert">{message}</Message>
      <ClassicBigButton type="submit" purple loading={isBusy} id="login-sign-in-button" data-testid="sign-in">
        {isBusy ? t('signing-in') : t('sign-in')}
      </ClassicBigButton>
    </AuthForm>
  );
}

/** Two lines have their place, so that the button stays where it is. */
const Message = styled.p(({ theme }) => ({
  margin: 0,
  minHeight: '2.5rem',
  color: theme.colors.tvInput.error,
  fontSize: '0.875rem',
  lineHeight: 1.4,
  textAlign: 'center',
  textWrap: 'balance',
}));
