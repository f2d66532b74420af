/*
 * Draws two password inputs bound to the form around them, and ties their checks together. The
 * first is held to the password rule, and the second must equal the first. Both read and write the
 * form through its context, so a form provider has to stand above them.
 */
import type { ComponentProps } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { isValidPassword } from '../accountFields/accountFieldRules';
import { PasswordField } from './PasswordField';

export interface NewPassword {
  newPassword: string;
  repeatNewPassword: string;
}

type FieldProps = Omit<ComponentProps<typeof PasswordField>, 'rules'>;

interface NewPasswordFieldsProps {
  /** For a form that names or describes its fields otherwise than `NewPassword`. */
  first?: FieldProps;
  /**
   * Replaces the default as a whole, so a caller who gives a name has to give the placeholder too.
   * It is spread last on the input, so it also wins over the error text and `autoComplete` set
   * here.
   */
  second?: FieldProps;
}

/** A new password, typed twice, in the form around it. */
export function NewPasswordFields(props: NewPasswordFieldsProps) {
  const { t } = useTexts('auth');
  const { formState, getValues, trigger } = useFormContext();
  const { errors } = formState;
  const { first = { name: 'newPassword', placeholder: t('new-password') } } = props;
  const { second = { name: 'repeatNewPassword', placeholder: t('retype-password') } } = props;
  const rule = t('password-must-be-at-least-8-characters-long-and-contain-at-least-a-letter-and-a-number2');
  // The second field's verdict depends on the first. With "abcd1234" in both, changing the first
  // to "abcd12345" makes the second wrong without a key typed in it. An empty second field is left
  // alone, so no error shows before the person gets there.
  const recheckSecond = () => getValues(second.name) && trigger(second.name);
  return (
    <>
      <PasswordField
        rules={{ required: true, validate: isValidPassword, onChange: recheckSecond }}
        hint={rule}
        errorText={errors[first.name] && rule}
        autoComplete="new-password"
        errorLines={2}
        {...first}
      />
      <PasswordField
        rules={{ required: true, validate: (text) => text === getValues(first.name) }}
        errorText={errors[second.name] && t('global:passwords-do-not-match')}
        autoComplete="new-password"
        {...second}
      />
    </>
  );
}
