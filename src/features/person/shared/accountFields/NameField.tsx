import type { UseFormRegisterReturn } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { AuthTextField } from '../../../../ui/forms/AuthTextField';
import { LabelledField } from '../../../../ui/forms/LabelledField';

interface NameFieldProps extends UseFormRegisterReturn<'firstName' | 'lastName'> {
  errorText?: string;
  readOnly?: boolean;
}

/** The first or the last name of somebody's profile, in the form around it. Takes what its `register` gives. */
export function NameField(props: NameFieldProps) {
  const { t } = useTexts('global');
  const label = props.name === 'firstName' ? t('first-name') : t('last-name2');
  return (
    <LabelledField name={props.name} label={label}>
      <AuthTextField
        {...props}
        required
        placeholder={label}
        autoComplete="new-password"
        attributes={{ 'data-testid': props.name }}
      />
    </LabelledField>
  );
}
