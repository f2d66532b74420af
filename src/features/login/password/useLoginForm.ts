import { useHasSession } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useAttempt } from '../../../ui/feedback/useAttempt';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { resetCaptchaWidget } from '../../person/shared/captcha/captchaWidget';
import { useFormCaptcha } from '../../person/shared/captcha/useFormCaptcha';
import { useLoginStateContext } from '../context/LoginStateContext';
import { describeLoginFailure } from './describeLoginFailure';
import { usePasswordLogin } from './usePasswordLogin';

/** The fields of a sign-in, and what becomes of it. A captcha token among them only where the page shows the captcha. */
export function useLoginForm() {
  const { t } = useTexts('auth');
  const { state, update } = useLoginStateContext();
  const hasSession = useHasSession();
  const { siteKey, validate, obtainToken, isToBlame } = useFormCaptcha();
  const signIn = useAttempt(usePasswordLogin());
  const { register, handleSubmit, getValues, setError, setValue, formState } = useUnmountAwareForm({
    defaultValues: { userName: state.email ?? '', password: '', captchaToken: '' },
  });
  const { errors, isSubmitting } = formState;

  register('captchaToken', { validate });

  function readFields() {
    const { userName, password } = getValues();
    return { userName: userName.trim(), password };
  }

  const submit = handleSubmit(async ({ userName, captchaToken }) => {
    // A new attempt forgets what came of the one before.
    update({ loginErrorMessage: undefined, interruptedLogin: undefined, email: userName });
    try {
      await signIn({ obtainToken: () => obtainToken(captchaToken), read: readFields });
    } catch (error) {
      setError('root', { message: describeLoginFailure(error, isToBlame(error)) });
      setValue('captchaToken', '');
      resetCaptchaWidget();
    }
  });

  const arrivalError = state.loginErrorMessage && t(state.loginErrorMessage);
  return {
    register,
    submit,
    errors,
    /** Why nobody has signed in. */
    failure: errors.root?.message ?? arrivalError,
    isBusy: isSubmitting || hasSession,
    siteKey,
    /** Keeps the name for whoever comes back from another page. */
    keepUserName: (email: string) => update({ email }),
    setCaptchaToken: (token: string) => setValue('captchaToken', token, { shouldValidate: Boolean(token) }),
  };
}
