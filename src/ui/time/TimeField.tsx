/*
 * Shows minutes since midnight as text in a field, and passes the answer of a dialog on to
 * `onChange`. `NextDialog` and `openDialog` get the same loader and the same props.
 */
import { formatMinutesOfDay } from '../../core/dates/formatMinutes';
import { NextDialog } from '../dialogs/NextDialog';
import { useOwnDialog } from '../dialogs/useOwnDialog';
import { PickerTextField, type PickerTextFieldProps } from '../forms/PickerTextField';
import { ClockIcon } from '../icons/ClockIcon';
import type { TimeValue } from './useTimeEntry';

interface TimeFieldProps extends Omit<PickerTextFieldProps, 'text' | 'icon' | 'open'> {
  /** Minutes since midnight. */
  value?: TimeValue;
  onChange: (value: TimeValue) => void;
  /** Minutes between the times that can be picked. */
  step?: number;
}

/** A time of day, picked with two taps. Where people type times, use `TimePicker`. */
export function TimeField({ value = '', onChange, step = 15, ...field }: TimeFieldProps) {
  const openDialog = useOwnDialog();
  const title = String(field.label ?? field.placeholder ?? '');
  const props = { value, step, title, isRequired: field.required };
  async function pick() {
    const time = await openDialog(loadDialog, props);
    // `undefined` leaves the value as it is. Both 0, which is midnight, and '' get through, where
    // a check for truthiness would drop them.
    if (time !== undefined) onChange(time);
  }
  // Compared with '' because midnight is 0 and has a text to show.
  const text = value === '' ? '' : formatMinutesOfDay(value);
  return (
    <>
      <PickerTextField {...field} text={text} icon={<ClockIcon />} open={pick} />
      <NextDialog load={loadDialog} props={props} />
    </>
  );
}

const loadDialog = async () => (await import('./TimeDialog')).TimeDialog;
