/*
 * Renders a text field and, where hasNextDay holds for its definition, a switch beside it. They
 * are two fields of the form: the text uses the binding that the caller passes in, while the
 * switch binds itself under the name that nextDayName gives. Both need the same control, or the
 * switch's value would be missing from the form.
 */
import styled from '@emotion/styled';
import { type ControllerRenderProps, useController } from 'react-hook-form';
import { useTexts } from '../../../i18n/useTexts';
import { IosSwitch } from '../../../ui/controls/IosSwitch';
import { StyledTextField } from '../../../ui/forms/StyledTextField';
import type { InputDefinition } from '../api/formRecords';
import type { FormControl } from './FormField';
import { toPath } from './fieldPaths';
import { hasNextDay, isOnNextDay, nextDayName } from './formValues';

interface InputFieldProps extends ControllerRenderProps<Record<string, unknown>> {
  definition: InputDefinition;
  control: FormControl;
  error: boolean;
}

/** Whatever is typed. A time may stand beside a switch that moves it to the next day. */
export function InputField({ definition, control, ref, ...field }: InputFieldProps) {
  // ref is kept out of the spread props and handed on as inputRef, so that the form library
  // reaches the input element and can focus it.
  const { label, type = 'text', placeholder, required, asTextarea } = definition;
  const { min, max, step, minlength, maxlength, readonly } = definition;
  // The limits go to the input element itself through slotProps. A time without a min starts at
  // '00:00', and ?? leaves a min of 0 in place where || would drop it.
  const input = (
    <StyledTextField
      {...field}
      inputRef={ref}
      label={label}
      type={type}
      placeholder={placeholder}
      required={required}
      fullWidth
      {...(asTextarea && { multiline: true, rows: 3 })}
      slotProps={{
        htmlInput: {
          min: min ?? (type === 'time' ? '00:00' : undefined),
          max,
          step,
          minLength: minlength,
          maxLength: maxlength,
          readOnly: readonly,
        },
      }}
    />
  );
  if (!hasNextDay(definition)) return input;
  return (
    <Row>
      {input}
      <NextDaySwitch definition={definition} control={control} />
    </Row>
  );
}

/**
 * A component of its own because useController is a hook: called in InputField after the early
 * return, it would run on some renders and not on others.
 */
function NextDaySwitch({ definition, control }: Pick<InputFieldProps, 'definition' | 'control'>) {
  const { t } = useTexts('ta');
  // isOnNextDay gives the switch its first position when the form has no value for it yet.
  const { field } = useController({
    name: toPath(nextDayName(definition)),
    control,
    defaultValue: isOnNextDay(definition),
  });
  return (
    <IosSwitch
      ref={field.ref}
      label={t('next-day')}
      checked={Boolean(field.value)}
      onChange={(_event, isOn) => field.onChange(isOn)}
    />
  );
}

/**
 * The text field starts from a width of 14ch and takes the spare room, while the switch doesn't
 * shrink. When both no longer fit, the switch moves to a line below.
 */
const Row = styled.div({
  display: 'flex',
  // In large letters, there is no room for both field and switch.
  flexWrap: 'wrap',
  alignItems: 'end',
  gap: 10,
  '& > div': { flex: '1 1 14ch' },
  '& > label': { flexShrink: 0, minHeight: 36 },
});
