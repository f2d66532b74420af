import { useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { isValidPassword } from '../accountFields/accountFieldRules';
import { PasswordField } from './PasswordField';

export interface NewPassword {
  newPassword: string;
  repeatNewPassword: string;
}

/** A new password, typed twice, in the form around it. */
export function NewPasswordFields() {
  const { t } = useTexts('auth');
  const { formState, getValues, trigger } = useFormContext<NewPassword>();
  const { errors } = formState;
  const rule = t('password-must-be-at-least-8-characters-long-and-contain-at-least-a-letter-and-a-number2');
  const recheckRepeat = () => getValues('repeatNewPassword') && trigger('repeatNewPassword');
  return (
    <>
      <PasswordField
        name="newPassword"
        rules={{ required: true, validate: isValidPassword, onChange: recheckRepeat }}
        placeholder={t('new-password')}
        hint={rule}
        errorText={errors.newPassword && rule}
        autoComplete="new-password"
        errorLines={2}
      />
      <PasswordField
        name="repeatNewPassword"
        rules={{ required: true, validate: (text) => text === getValues('newPassword') }}
        placeholder={t('retype-password')}
        errorText={errors.repeatNewPassword && t('global:passwords-do-not-match')}
        autoComplete="new-password"
      />
    </>
  );
}
