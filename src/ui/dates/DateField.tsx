import { formatDate } from '../../core/dates/formatDates';
import { NextDialog } from '../dialogs/NextDialog';
import { useOwnDialog } from '../dialogs/useOwnDialog';
import { PickerTextField, type PickerTextFieldProps } from '../forms/PickerTextField';
import { CalendarIcon } from '../icons/CalendarIcon';

interface DateFieldProps extends Omit<PickerTextFieldProps, 'text' | 'icon' | 'open'> {
  /** A day as a text: 2027-03-09. Empty without one. */
  value?: string | null;
  onChange: (day: string) => void;
  /** The first and the last day that can be picked. */
  min?: string | null;
  max?: string | null;
}

/** A day, picked from a calendar that a tap opens. */
export function DateField({ value, onChange, min, max, ...field }: DateFieldProps) {
  const openDialog = useOwnDialog();
  const title = String(field.label ?? field.placeholder ?? '');
  const props = { value, min, max, title, isRequired: field.required };
  async function pick() {
    const day = await openDialog(loadDialog, props);
    if (day !== undefined) onChange(day);
  }
  return (
    <>
      <PickerTextField {...field} text={formatDate(value)} icon={<CalendarIcon />} open={pick} />
      <NextDialog load={loadDialog} props={props} />
    </>
  );
}

const loadDialog = async () => (await import('./DateDialog')).DateDialog;
