import { useEffect, useEffectEvent } from 'react';
import { useController, useFormContext } from 'react-hook-form';
import { useTexts } from '../../i18n/useTexts';
import { PhoneInput, type PhoneInputProps } from './PhoneInput';
import { completePhoneNumber, formatPhoneNumber, isPhoneEntered, isValidPhoneNumber } from './phoneNumbers';

interface PhoneNumberFieldProps extends Omit<PhoneInputProps, 'value' | 'onChange'> {
  name?: string;
}

/** The phone number of the form around it. Where it may stay empty, the code of a country alone counts as nothing. */
export function PhoneNumberField({ name = 'phoneNumber', required, error, ...input }: PhoneNumberFieldProps) {
  const { t } = useTexts('onboard');
  const { resetField, trigger } = useFormContext();
  const { field } = useController({
    name,
    rules: {
      required,
      validate: (number?: string) => (number ? isValidPhoneNumber(number) : !required),
    },
  });

  const completeStoredNumber = useEffectEvent(() => {
    const number: string = field.value ?? '';
    const defaultValue = completePhoneNumber(number);
    if (defaultValue === number) return;
    // A new default value, not a change: nobody has typed anything yet.
    resetField(name, { defaultValue });
    trigger(name);
  });
  useEffect(() => completeStoredNumber(), []);

  return (
    <PhoneInput
      {...input}
      required={required}
      error={error}
      helperText={error ? t('account-creation.incorrect-phone-number') : undefined}
      inputRef={field.ref}
      name={name}
      value={field.value}
      onBlur={field.onBlur}
      onChange={(number) => field.onChange(isPhoneEntered(formatPhoneNumber(number)) ? number : '')}
    />
  );
}
