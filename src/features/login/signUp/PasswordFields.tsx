/*
 * Ties two password inputs to the form around them and keeps them in step: the second is compared
 * with the first, and a change to the first checks the second again.
 */
import { useFormContext } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { isValidPassword } from '../../person/shared/accountFields/accountFieldRules';
import { PasswordField } from '../../person/shared/newPassword/PasswordField';
import type { ProfileFormValues } from '../context/ProfileFormValues';

/** A new password, twice. */
export function PasswordFields() {
  const { t } = useTexts(['onboard', 'auth', 'global']);
  const { trigger, getValues, formState } = useFormContext<ProfileFormValues>();
  const { password, confirmPassword } = formState.errors;
  // Serves as the hint and, once the password breaks it, as the error.
  const rule = t(
    'auth:password-must-be-at-least-8-characters-long-and-contain-at-least-a-letter-and-a-number2',
  );
  // A change validates its own field, not the other. With "Croissant1" confirmed and the password
  // then changed to "Croissant2", this marks the confirmation; while that is still empty, nothing
  // is checked.
  const recheck = () => getValues('confirmPassword') && trigger('confirmPassword');
  return (
    <>
      <PasswordField
        name="password"
        rules={{ validate: isValidPassword, onChange: recheck }}
        required
        placeholder={t('global:password')}
        hint={rule}
        errorText={password && rule}
        autoComplete="new-password"
        errorLines={2}
        attributes={{ 'data-testid': 'password' }}
      />
      <PasswordField
        name="confirmPassword"
        rules={{ validate: (text) => Boolean(text) && text === getValues('password') }}
        required
        placeholder={t('account-creation.confirm-password')}
        errorText={confirmPassword && t('global:passwords-do-not-match')}
        autoComplete="new-password"
        attributes={{ 'data-testid': 'confirm-password' }}
      />
    </>
  );
}
