/*
 * Shows a date field and below it a message when the day is no real date or lies outside min and
 * max. The message is worked out anew from the value on each render; the error flag is passed to
 * the field and has no part in it.
 */
import type { ControllerRenderProps } from 'react-hook-form';
import { formatDate } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import { useTexts } from '../../../i18n/useTexts';
import { DateField } from '../../../ui/dates/DateField';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import type { InputDefinition } from '../api/formRecords';

interface DateInputProps extends ControllerRenderProps<Record<string, unknown>> {
  definition: InputDefinition;
  error: boolean;
}

/** A day. It says what is wrong with one that the assistant itself has put there. */
export function DateInput({ definition, ref, value, onChange, error }: DateInputProps) {
  const { label, min, max, required, readonly } = definition;
  // Null and undefined become an empty text, for which useProblem gives no message.
  const day = String(value ?? '');
  return (
    <div>
      <DateField
        inputRef={ref}
        label={label}
        value={day}
        onChange={onChange}
        min={min as string}
        max={max as string}
        required={required}
        disabled={readonly}
        error={error}
        fullWidth
      />
      <FormErrorText error={{ message: useProblem(day, definition) }} />
    </div>
  );
}

function useProblem(day: string, { min, max }: InputDefinition) {
  const { t } = useTexts('chatCopilot');
  if (!day) return '';
  // The strict mode refuses days such as 2026-02-30 and other spellings such as 2026-2-1. It has
  // to come first, because the comparisons below need the fixed form.
  if (!moment(day, 'YYYY-MM-DD', true).isValid()) return t('date-input-validation.invalidDate');
  // Days in this form sort as text just as they do in time: '2026-02-01' is less than
  // '2026-02-22'. A day equal to a limit is allowed.
  if (min && day < String(min))
    return t('date-input-validation.minDate', { minDate: formatDate(String(min)) });
  if (max && day > String(max))
    return t('date-input-validation.maxDate', { maxDate: formatDate(String(max)) });
  return '';
}
