/*
 * Collects a new password twice and leaves the saving to its caller. `save` tells the outcome
 * through its promise: when it resolves, the caller has moved on by itself, and when it rejects,
 * the form turns the error into a message.
 */
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { describeRefusal } from '../../../core/session/describeRefusal';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { useUnmountAwareForm } from '../../../ui/forms/useUnmountAwareForm';
import { type NewPassword, NewPasswordFields } from '../../person/shared/newPassword/NewPasswordFields';
import { AuthForm } from '../layout/AuthForm';
import { FormMessage } from '../layout/FormMessage';

interface NewPasswordFormProps {
  save: (passwords: NewPassword) => Promise<void>;
  /** The key of what a person reads when saving has failed without a reason. */
  failureKey?: string;
}

/** Takes a new password. When it is refused, the form says why and keeps what was typed. */
export function NewPasswordForm({ save, failureKey }: NewPasswordFormProps) {
  const { t } = useTexts('global');
  // Validating on each change keeps `isValid` up to date, and the button depends on it.
  const form = useUnmountAwareForm<NewPassword>({
    mode: 'onChange',
    defaultValues: { newPassword: '', repeatNewPassword: '' },
  });
  const [message, setMessage] = useState('');
  const { isValid, isSubmitting } = form.formState;

  const submit = form.handleSubmit(async (passwords) => {
    // An old refusal goes before the next attempt, so that it can't be taken for the new answer.
    setMessage('');
    // The rejection ends here. The submission then finishes normally, the button stops loading and
    // the fields stay filled.
    await save(passwords).catch((error) => setMessage(describeRefusal(error, failureKey)));
  });
  // `NewPasswordFields` gets no props: it reaches the form through this provider.
  return (
    <FormProvider {...form}>
      <AuthForm noValidate onSubmit={submit}>
        <NewPasswordFields />
        <FormMessage role="alert">{message}</FormMessage>
        <ClassicBigButton
          type="submit"
          purple
          disabled={!isValid}
          loading={isSubmitting}
          id="reset-password-continue-button"
        >
          {t('continue')}
        </ClassicBigButton>
      </AuthForm>
    </FormProvider>
  );
}
