/*
 * Checks a password reset code together with a last name and, once the server accepts them, goes
 * on to the page for the new password. The code may already be in the login state; the last name
 * and the place where the message went may come with the route. A last name that is known hides
 * its field but is still sent. The accepted code is stored in the login state for the steps that
 * follow.
 */
import { useState } from 'react';
import { useNavigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import { describeRefusal } from '../../../core/session/describeRefusal';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { exactInput } from '../../../ui/forms/exactInput';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { EmailIcon } from '../../person/shared/pageIcons';
import { useSignInApi } from '../../person/shared/signInApi';
import { verifyResetCode } from '../api/recoveryCalls';
import { ForgotLoginInfoRoutes } from '../context/LoginRoutes';
import { useLoginStateContext } from '../context/LoginStateContext';
import { AuthForm } from '../layout/AuthForm';
import { AuthTopicPage } from '../layout/AuthTopicPage';
import { FormMessage } from '../layout/FormMessage';

/**
 * Counted after the blanks are gone: "123 456" becomes the six characters 123456, while "12345
 * 678901" has eleven left and is cut to 1234567890.
 */
const LONGEST_CODE = 10;

/** A code without blanks: messages show it in groups of digits, and people copy the blanks along. */
const readCode = (text = '') => text.replace(/\s/g, '').slice(0, LONGEST_CODE);

/** Takes the code that allows somebody to choose a new password. A link may have filled it in. */
export function EnterResetCodePage() {
  const { t } = useTexts('auth');
  const { phoneOrEmail, lastName } = useRouteState<{ phoneOrEmail: string; lastName: string }>();
  const { state, update } = useLoginStateContext();
  const api = useSignInApi();
  const navigate = useNavigate();
  const [message, setMessage] = useState('');
  // The last name needs a value here even when its field is not shown, because submitting trims it
  // in any case.
  const { register, handleSubmit, formState } = useUnmountAwareForm({
    defaultValues: { lastName: lastName ?? '', resetCode: readCode(state.resetCode) },
  });
  // Registered ahead of the markup so that its own onChange can be called from the one below. That
  // one has to follow the spread, or the spread would overwrite it.
  const codeField = register('resetCode', { required: true });
  usePageTitle(t('password-reset-code'));

  const submit = handleSubmit(async ({ resetCode, ...entered }) => {
    // Takes away the message of the previous try, so it does not stand there while the new one
    // runs.
    setMessage('');
    try {
      // Storing the code and moving on wait for this call: a refused code throws, skips both, and
      // leaves the person here with a message.
      await verifyResetCode(api, { resetCode, lastName: entered.lastName.trim() });
      update({ resetCode });
      navigate(ForgotLoginInfoRoutes.ResetPassword);
    } catch (error) {
      setMessage(describeCodeRefusal(error));
    }
  });
  return (
    <AuthTopicPage
      id="enter-reset-code-page"
      icon={<EmailIcon />}
      title={
        phoneOrEmail
          ? // The marks keep the plus sign of a phone number in front, also in Hebrew.
            t('your-password-reset-code-has-been-sent-x', { phoneOrEmail: `\u2066${phoneOrEmail}\u2069` })
          : t('enter-your-password-reset-code-and-name')
      }
      onBack={() => navigate(ForgotLoginInfoRoutes.Main)}
    >
      <AuthForm noValidate onSubmit={submit}>
        {!lastName && (
          <AuthTextField
            {...register('lastName', { required: true })}
            placeholder={t('last-name2')}
            autoComplete="family-name"
          />
        )}
        <AuthTextField
          {...codeField}
          onChange={(event) => {
            // Typing a blank after 123 gives "123 " in the field and 123 here, so the field is set
            // back at once.
            const code = readCode(event.target.value);
            // Else the cursor would jump to the end while somebody corrects a digit.
            if (code !== event.target.value) event.target.value = code;
            // Comes last because the form library reads the value from the event's target: called
            // earlier, it would store the text with its blanks.
            codeField.onChange(event);
          }}
          placeholder={t('password-reset-code')}
          autoComplete="one-time-code"
          attributes={exactInput}
        />
        <FormMessage role="alert">{message}</FormMessage>
        <ClassicBigButton
          type="submit"
          purple
          disabled={!formState.isValid}
          loading={formState.isSubmitting}
          id="enter-reset-code-continue-button"
        >
          {t('global:continue')}
        </ClassicBigButton>
      </AuthForm>
    </AuthTopicPage>
  );

  function describeCodeRefusal(error: unknown) {
    // The comparison is with the exact English sentence from the server. Any other wording goes to
    // the general description of refusals.
    const isUnknown = (error as ApiErrorBody).errorMessage === 'Oops, we could not find your account.';
    return isUnknown ? t('oops-we-could-not-find-your-account-short') : describeRefusal(error);
  }
}
