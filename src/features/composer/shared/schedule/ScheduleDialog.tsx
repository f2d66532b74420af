/*
 * Asks for a date and a time, checks them on saving, and closes with the result as a UTC text. A
 * refused choice sets an error and leaves the dialog open for another try. Cancelling closes it
 * without a value, which callers can tell from a picked time.
 */
import Dialog from '@mui/material/Dialog';
import { useId, useState } from 'react';
import { parseUtcText } from '../../../../core/dates/formatDates';
import { useTexts } from '../../../../i18n/useTexts';
import { DateTimePickerDialog } from '../../../../ui/dates/DateTimePickerDialog';
import type { DialogProps } from '../../../../ui/dialogs/useOpenDialog';
import { isAhead, toServerDateTime } from './serverTimes';

interface ScheduleDialogProps extends DialogProps<string> {
  title: string;
  /** A time as the server keeps it, like the dialog's answer. */
  value: string | null;
  /** The earliest that can be picked, if it is later than now. */
  earliest?: string | null;
}

/** Picks a time to come. */
export function ScheduleDialog({ isOpen, close, title, value, earliest = null }: ScheduleDialogProps) {
  const { t } = useTexts('global');
  const titleId = useId();
  const [error, setError] = useState<string>();
  // Read once, on the first render: the picker's defaults don't move if `value` changes later.
  const [start] = useState(() => (value === null ? undefined : parseUtcText(value)));

  function save(date: string | null, time: string | null) {
    if (!date || !time) return setError(t('pick-date-time'));
    const picked = toServerDateTime(date, time);
    // Exactly `earliest` is allowed: with 15:00, a pick of 14:59 is refused and 15:00 passes.
    const isTooEarly = earliest && parseUtcText(picked).isBefore(parseUtcText(earliest));
    // The present is checked as well, since `earliest` may be missing or past.
    if (isTooEarly || !isAhead(picked)) return setError(t('invalid-date'));
    close(picked);
  }

  return (
    <Dialog
      open={isOpen}
      onClose={() => close()}
      aria-labelledby={titleId}
      slotProps={{ paper: { sx: { width: 340, maxWidth: 'calc(100% - 16px)', margin: 1, padding: 2 } } }}
    >
      <span id={titleId} hidden>
        {title}
      </span>
      <DateTimePickerDialog
        title={title}
        defaultDate={start?.format('YYYY-MM-DD')}
        defaultTime={start?.format('HH:mm')}
        error={error}
        onSave={save}
        onCancel={() => close()}
      />
    </Dialog>
  );
}
