/*
 * Draws the fields for name and password, the captcha where there is one, and the button. Values,
 * checks and the sending live in useLoginForm; this component binds its inputs to them and shows
 * the messages that come back.
 */
import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { exactInput } from '../../../ui/forms/exactInput';
import { UnderlinedText } from '../../person/shared/AuthLinkText';
import { ConsoleCaptcha } from '../../person/shared/captcha/ConsoleCaptcha';
import { ForgotLoginInfoRoutes } from '../context/LoginRoutes';
import { AuthForm } from '../layout/AuthForm';
import { FormMessage } from '../layout/FormMessage';
import { useLoginForm } from './useLoginForm';

export function LoginForm() {
  const { t } = useTexts('auth');
  const navigate = useNavigate();
  // The failure of a whole attempt appears under the name field, but a missing name takes
  // precedence there. Without a siteKey no captcha is drawn. isBusy stays true after sending while
  // a session exists, so the button does not become idle before the page is left.
  const { register, submit, errors, failure, isBusy, siteKey, setCaptchaToken, keepUserName } =
    useLoginForm();
  // noValidate turns off the browser's own checks and bubbles, so that the rules given to register
  // decide and their texts show under the fields.
  return (
    <AuthForm noValidate onSubmit={submit}>
      <AuthTextField
        {...register('userName', {
          required: t('onboard:account-creation.field-required'),
          // Stores the name in the login state when the field loses focus. useLoginForm takes it
          // from there as the default value, so it is still filled in after a visit to the page
          // for forgotten login data.
          onBlur: (event) => keepUserName(event.target.value),
        })}
        placeholder={t('email-username-or-customer')}
        errorText={errors.userName?.message ?? (failure && <span role="alert">{failure}</span>)}
        autoComplete="username"
        attributes={{ 'data-testid': 'username', ...exactInput }}
      />
      <AuthTextField
        {...register('password', { required: t('password-is-required') })}
        type="password"
        placeholder={t('global:password')}
        errorText={errors.password?.message}
        autoComplete="current-password"
        attributes={{ 'data-testid': 'password' }}
      />
      {siteKey && (
        <>
          <ConsoleCaptcha siteKey={siteKey} onChange={setCaptchaToken} />
          <FormMessage role="alert" lines={1}>
            {errors.captchaToken?.message}
          </FormMessage>
        </>
      )}
      <ForgotLink
        id="login-forgot-your-login-information-button"
        onClick={() => navigate(ForgotLoginInfoRoutes.Main)}
      >
        {t('forgot-your-login-information2')}
      </ForgotLink>
      <ClassicBigButton type="submit" purple loading={isBusy} id="login-sign-in-button" data-testid="sign-in">
        {isBusy ? t('signing-in') : t('sign-in')}
      </ClassicBigButton>
    </AuthForm>
  );
}

const ForgotLink = styled(UnderlinedText)({ justifySelf: 'end', fontSize: '0.875rem', lineHeight: 1.4 });
