import styled from '@emotion/styled';
import { useState } from 'react';
import { useHasSession, useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { useLoginContext } from '../context/LoginContext';
import { AuthTextField } from '../layout/AuthTextField';
import { ConsoleCaptcha } from './ConsoleCaptcha';
import { describeLoginFailure } from './describeLoginFailure';
import { useCaptchaInfo } from './useCaptchaInfo';
import { useHostCaptcha } from './useHostCaptcha';
import { usePasswordLogin } from './usePasswordLogin';

export function LoginForm() {
  const { t } = useTexts('auth');
  const { state, update } = useLoginContext();
  const hasSession = useHasSession();
  const isConsole = useIsConsole();
  const { siteKey, isCaptchaEnabled } = useCaptchaInfo();
  const askHostForCaptcha = useHostCaptcha();
  const signIn = usePasswordLogin();
  const { register, handleSubmit, setError, setValue, formState } = useUnmountAwareForm({
    defaultValues: { userName: state.email ?? '', password: '', captchaToken: '' },
  });
  register('captchaToken', {
    validate: async (token) =>
      Boolean(token) || !isConsole || !(await isCaptchaEnabled()) || t('onboard:captcha-is-required'),
  });
  const [attempt, setAttempt] = useState(1);
  const { errors, isSubmitting } = formState;
  const isBusy = isSubmitting || hasSession;
  const arrivalError = state.loginErrorMessage && t(state.loginErrorMessage);
  const message = errors.root?.message ?? errors.captchaToken?.message ?? arrivalError;

  const submit = handleSubmit(async (fields) => {
    // A new attempt forgets what came of the one before.
    update({ loginErrorMessage: undefined, interruptedLogin: undefined });
    try {
      const needsHost = !fields.captchaToken && (await isCaptchaEnabled());
      const captchaToken = needsHost ? await askHostForCaptcha() : fields.captchaToken;
      if (captchaToken === undefined) return;
      await signIn({ userName: fields.userName.trim(), password: fields.password, captchaToken });
    } catch (error) {
      setError('root', { message: describeLoginFailure(error) });
      setValue('captchaToken', '');
      setAttempt(attempt + 1);
    }
  });

  return (
    <Form noValidate onSubmit={submit}>
      <AuthTextField
        {...register('userName', { required: t('onboard:account-creation.field-required') })}
        placeholder={t('email-username-or-customer')}
        errorText={errors.userName?.message}
        autoComplete="username"
        slotProps={{ htmlInput: { 'data-testid': 'username', autoCapitalize: 'none', spellCheck: false } }}
      />
      <AuthTextField
        {...register('password', { required: t('password-is-required') })}
        type="password"
        placeholder={t('global:password')}
        errorText={errors.password?.message}
        autoComplete="current-password"
        slotProps={{ htmlInput: { 'data-testid': 'password' } }}
      />
      {isConsole && siteKey && (
        <ConsoleCaptcha
          key={attempt}
          siteKey={siteKey}
          onChange={(token) => setValue('captchaToken', token, { shouldValidate: Boolean(token) })}
        />
      )}
      <Message role="alert">{message}</Message>
      <ClassicBigButton type="submit" purple loading={isBusy} id="login-sign-in-button" data-testid="sign-in">
        {isBusy ? t('signing-in') : t('sign-in')}
      </ClassicBigButton>
    </Form>
  );
}

const Form = styled.form({ display: 'grid', gap: 10, width: '100%' });

/** Two lines have their place, so that the button stays where it is. */
const Message = styled.p(({ theme }) => ({
  margin: 0,
  minHeight: 40,
  color: theme.colors.tvInput.error,
  fontSize: '0.875rem',
  lineHeight: '20px',
  textAlign: 'center',
  textWrap: 'balance',
}));
