/*
 * Registers one input with the surrounding form and switches it between hidden and readable text.
 * The value lives in the form, while whether it is shown is local state, so each field has its own
 * eye. Watching the value renders the field again as it changes, which lets the eye come and go.
 */
import styled from '@emotion/styled';
import { type ComponentProps, useState } from 'react';
import { type RegisterOptions, useFormContext } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { IconButton } from '../../../../ui/buttons/IconButton';
import { AuthTextField } from '../../../../ui/forms/AuthTextField';
import { exactInput } from '../../../../ui/forms/exactInput';
import { LabelledField } from '../../../../ui/forms/LabelledField';
import { EyeIcon } from '../../../../ui/icons/EyeIcon';

/**
 * `type` and `endAdornment` are left out because the eye controls both.
 */
interface PasswordFieldProps extends Omit<ComponentProps<typeof AuthTextField>, 'type' | 'endAdornment'> {
  /** In the form around it. */
  name: string;
  rules?: RegisterOptions;
}

/** A password of the form around it. Once something is typed, an eye shows it. */
export function PasswordField({ name, rules, placeholder, ...field }: PasswordFieldProps) {
  const { t } = useTexts('global');
  const { register, watch } = useFormContext();
  const [isVisible, setIsVisible] = useState(false);
  // The label stays the same in both states, since `aria-pressed` tells which one holds. The style
  // of `Eye` reads that attribute too.
  const eye = (
    <Eye
      aria-label={`${t('show')}: ${placeholder}`}
      aria-pressed={isVisible}
      onClick={() => setIsVisible(!isVisible)}
    >
      <EyeIcon />
    </Eye>
  );
  // `field` is spread last, so an `onChange` in it would replace the one from `register`, and the
  // form would miss the typing. Pass it in `rules` instead.
  return (
    <LabelledField name={name} label={placeholder}>
      <AuthTextField
        {...register(name, rules)}
        {...exactInput}
        type={isVisible ? 'text' : 'password'}
        placeholder={placeholder}
        endAdornment={watch(name) && eye}
        {...field}
      />
    </LabelledField>
  );
}

const Eye = styled(IconButton)(({ theme }) => ({
  marginBlock: -6,
  color: theme.colors.historyRecordDescription,
  '&[aria-pressed=true]': { color: theme.colors.tavrinCtaColor },
}));
