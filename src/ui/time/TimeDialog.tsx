import styled from '@emotion/styled';
import { useState } from 'react';
import { dropZeroMinutes, formatMinutesOfDay } from '../../core/dates/formatMinutes';
import { MINUTES_PER_DAY } from '../../core/dates/minutesOfDay';
import { PlainButton } from '../buttons/PlainButton';
import { PickerDialog } from '../dialogs/PickerDialog';
import type { DialogProps } from '../dialogs/useOpenDialog';
import type { TimeValue } from './useTimeEntry';

interface TimeDialogProps extends DialogProps<TimeValue> {
  value: TimeValue;
  /** Minutes between the times to pick from. An hour must hold a whole number of steps. */
  step: number;
  title: string;
  isRequired?: boolean;
}

/** All hours of the day, and below them the times within the chosen one. A tap on such a time is the answer. */
export function TimeDialog({ isOpen, close, value, step, title, isRequired }: TimeDialogProps) {
  const time = value === '' ? undefined : (Math.round(value / step) * step) % MINUTES_PER_DAY;
  const [hour, setHour] = useState(time === undefined ? undefined : Math.floor(time / 60));
  return (
    <PickerDialog
      isOpen={isOpen}
      title={title}
      cancel={() => close()}
      clear={value !== '' && !isRequired ? () => close('') : undefined}
    >
      <Times>
        {countUp(24).map((each) => (
          <Time
            key={each}
            // Whoever uses the keys starts at the chosen hour, as in the calendar.
            autoFocus={each === hour}
            aria-pressed={each === hour}
            onClick={() => setHour(each)}
          >
            {dropZeroMinutes(formatMinutesOfDay(each * 60))}
          </Time>
        ))}
      </Times>
      <Times role="status" style={{ visibility: hour === undefined ? 'hidden' : 'visible' }}>
        {countUp(60 / step)
          .map((each) => (hour ?? 0) * 60 + each * step)
          .map((minutes) => (
            <Time key={minutes} data-final aria-pressed={minutes === time} onClick={() => close(minutes)}>
              {formatMinutesOfDay(minutes)}
            </Time>
          ))}
      </Times>
    </PickerDialog>
  );
}

const countUp = (count: number) => Array.from({ length: count }, (_, index) => index);

const Times = styled.div({ display: 'flex', flexWrap: 'wrap', gap: 4, padding: 8 });

const Time = styled(PlainButton)(({ theme }) => ({
  // Four in a row, fewer in large letters.
  flex: '1 0 22%',
  minHeight: 44,
  borderRadius: 8,
  color: theme.colors.title,
  '&[data-final]': { border: `1px solid ${theme.colors.primary}`, color: theme.colors.primary },
  '&[aria-pressed=true]': { background: theme.colors.primary, color: '#fff' },
}));
