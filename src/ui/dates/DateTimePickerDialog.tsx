import styled from '@emotion/styled';
import { useState } from 'react';
import { formatIsoDate } from '../../core/dates/formatDates';
import { moment } from '../../core/dates/moment';
import { useTexts } from '../../i18n/useTexts';
import { Button } from '../buttons/Button';
import { StyledTextField } from '../forms/StyledTextField';
import { DatePickerCalendar } from './DatePickerCalendar';

interface DateTimePickerDialogProps {
  /** 2027-03-09 */
  defaultDate?: string | null;
  /** 17:30 */
  defaultTime?: string | null;
  /** Gets null for what has not been chosen. */
  onSave: (date: string | null, time: string | null) => void;
  onCancel: () => void;
  title: string;
  error?: string;
}

/**
 * Picks a day from today on, and a time. The time field shows the present time, which counts only once somebody has
 * been in the field.
 */
export function DateTimePickerDialog({
  defaultDate = null,
  defaultTime = null,
  onSave,
  onCancel,
  title,
  error,
}: DateTimePickerDialogProps) {
  const { t } = useTexts('global');
  const [date, setDate] = useState(defaultDate);
  const [time, setTime] = useState(defaultTime);
  const [now] = useState(() => moment());
  return (
    <>
      <DatePickerCalendar
        message={title}
        error={error}
        value={date}
        min={formatIsoDate(now)}
        onChange={setDate}
      />
      <StyledTextField
        fullWidth
        type="time"
        label={t('time')}
        value={time || now.format('HH:mm')}
        onChange={(event) => setTime(event.target.value)}
        // A phone's own dialog reports no change when somebody agrees to the time that it shows.
        onBlur={(event) => setTime(event.target.value)}
      />
      <Buttons>
        <Button type="button" label={t('cancel')} onClick={onCancel} />
        <Button type="button" primary label={t('save')} onClick={() => onSave(date, time)} />
      </Buttons>
    </>
  );
}

const Buttons = styled.div({ display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', marginTop: 16 });
