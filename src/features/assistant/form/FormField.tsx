/*
 * Binds one field to react-hook-form and picks the control for its kind. useController registers
 * it under a path made from its name, and the value and handlers it returns go to whichever
 * control is chosen. Where no kind matches, nothing is drawn, though the hook has run by then.
 */
import { type Control, useController } from 'react-hook-form';
import { IosSwitch } from '../../../ui/controls/IosSwitch';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import type { CopilotFormField } from '../api/formRecords';
import { UpDownIcon } from '../shared/copilotIcons';
import { DateInput } from './DateInput';
import { FormChoices } from './FormChoices';
import { toPath } from './fieldPaths';
import { findDefinition, isWithinLimits, readStartValues } from './formValues';
import { InputField } from './InputField';

export type FormControl = Control<Record<string, unknown>>;

/** One field of a form, of whichever kind. */
export function FormField({ field, control }: { field: CopilotFormField; control: FormControl }) {
  const { input, select, radio, checkbox, toggle } = field;
  // The hook below can't be skipped, so a field without a definition still needs a name, if an
  // empty one.
  const { name = '', label } = findDefinition(field) ?? {};
  // Has to stand before the branches, as hooks must run in the same order on each render. Only
  // inputs get rules: required, and the limits that isWithinLimits checks.
  const { field: bound, fieldState } = useController({
    name: toPath(name),
    control,
    defaultValue: readStartValues([field])[name],
    rules: input && { required: input.required, validate: (value) => isWithinLimits(input, value) },
  });
  const { ref, value, onChange } = bound;
  // Must come before the general input branch, which would take dates as well.
  if (input?.type === 'date') {
    return <DateInput definition={input} error={fieldState.invalid} {...bound} />;
  }
  if (input) return <InputField definition={input} control={control} error={fieldState.invalid} {...bound} />;
  if (select) {
    return (
      <OptionSelect
        inputRef={ref}
        label={label}
        options={select.options ?? []}
        value={value as string}
        onChange={(choice) => onChange(choice ?? '')}
        icon={UpDownIcon}
        fullWidth
        style={{ marginTop: 5 }}
      />
    );
  }
  // The switch passes the event first and its state second; only the boolean goes into the form.
  if (toggle) {
    return (
      <IosSwitch
        ref={ref}
        label={label}
        checked={Boolean(value)}
        onChange={(_event, isOn) => onChange(isOn)}
        style={{ marginBlock: 5 }}
      />
    );
  }
  // If a field had both, radio would win, and isMulti would then be false.
  const group = radio ?? checkbox;
  return group && <FormChoices definition={group} isMulti={!radio} value={value} onChange={onChange} />;
}
