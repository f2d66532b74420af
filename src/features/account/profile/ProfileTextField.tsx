/*
 * Registers a text input with the form around it and shows that field's error below its label. The
 * placeholder serves as the label, too.
 */
import type { ComponentProps } from 'react';
import { type RegisterOptions, useFormContext, useFormState } from 'react-hook-form';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { LabelledField } from '../../../ui/forms/LabelledField';
import type { ProfileFieldName, ProfileFields } from './profileFields';

interface ProfileTextFieldProps extends Omit<ComponentProps<typeof AuthTextField>, 'errorText'> {
  name: ProfileFieldName;
  /**
   * Without rules any text passes, and the input is announced as not required.
   */
  rules?: RegisterOptions<ProfileFields, ProfileFieldName>;
  halved?: boolean;
}

/** A text of the profile in the form around it. */
export function ProfileTextField({ name, rules, halved, ...field }: ProfileTextFieldProps) {
  // The caller's props are spread after those of `register` and win over them: an `onChange`
  // passed in would keep the form from hearing what is typed.
  const { register } = useFormContext<ProfileFields>();
  const { errors } = useFormState<ProfileFields>({ name, exact: true });
  return (
    <LabelledField name={name} label={field.placeholder} halved={halved}>
      <AuthTextField
        {...register(name, rules)}
        {...field}
        aria-required={Boolean(rules?.required)}
        errorText={errors[name]?.message}
      />
    </LabelledField>
  );
}
