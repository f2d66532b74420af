import type { UseFormRegisterReturn } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { AuthTextField } from '../../../../ui/forms/AuthTextField';

interface NameFieldProps extends UseFormRegisterReturn<'firstName' | 'lastName'> {
  errorText?: string;
  readOnly?: boolean;
}

/** The first or the last name of somebody's profile. Takes what a form's `register` gives. */
export function NameField(props: NameFieldProps) {
  const { t } = useTexts('global');
  return (
    <AuthTextField
      {...props}
      required
      placeholder={props.name === 'firstName' ? t('first-name') : t('last-name2')}
      autoComplete="new-password"
      attributes={{ 'data-testid': props.name }}
    />
  );
}
