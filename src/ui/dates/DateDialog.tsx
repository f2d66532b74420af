import { PickerDialog } from '../dialogs/PickerDialog';
import type { DialogProps } from '../dialogs/useOpenDialog';
import { DatePickerCalendar } from './DatePickerCalendar';

interface DateDialogProps extends DialogProps<string> {
  value?: string | null;
  min?: string | null;
  max?: string | null;
  title: string;
  isRequired?: boolean;
}

/** A calendar that answers with a day as soon as it is tapped, or with an empty text after "Clear". */
export function DateDialog({ isOpen, close, value, min, max, title, isRequired }: DateDialogProps) {
  return (
    <PickerDialog
      isOpen={isOpen}
      title={title}
      cancel={() => close()}
      clear={value && !isRequired ? () => close('') : undefined}
    >
      <DatePickerCalendar autoFocus value={value} min={min} max={max} onChange={close} />
    </PickerDialog>
  );
}
