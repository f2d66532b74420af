/*
 * Binds a select for a country or a state to the form around it. The choice is written to the form
 * first, and then the caller may react to it.
 */
import { useController } from 'react-hook-form';
import { LabelledField } from '../../../ui/forms/LabelledField';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import type { LocationSet } from '../../../ui/forms/useLocationOptions';
import type { ProfileFields } from './profileFields';

interface ProfileSelectProps {
  name: 'country' | 'state';
  placeholder: string;
  optionSet: LocationSet;
  /** The country whose states are offered. */
  country?: string;
  /**
   * Runs after each change, also when the choice is cleared.
   */
  onChoose?: () => void;
  halved?: boolean;
}

/** A country or state of the profile in the form around it. */
export function ProfileSelect({ name, placeholder, halved, onChoose, ...options }: ProfileSelectProps) {
  const { field } = useController<ProfileFields, 'country' | 'state'>({ name });
  return (
    <LabelledField name={name} label={placeholder} halved={halved}>
      <OptionSelect
        {...options}
        useTextField
        placeholder={placeholder}
        value={field.value}
        onChange={(code = '') => {
          // A cleared choice arrives as undefined and is kept as an empty string: the profile's
          // fields are strings, and `findChangedFields` would take undefined for a change from an
          // empty one.
          field.onChange(code);
          onChoose?.();
        }}
        onBlur={field.onBlur}
        helperText=" "
      />
    </LabelledField>
  );
}
