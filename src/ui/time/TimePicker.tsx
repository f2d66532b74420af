import styled from '@emotion/styled';
import { MINUTES_PER_DAY } from '../../core/dates/minutesOfDay';
import { StyledTextField, type StyledTextFieldProps } from '../forms/StyledTextField';
import { formatTimeEntry } from './formatTimeEntry';
import { NextDayMark, NextDayToggle } from './NextDayMark';
import { type TimeValue, useTimeEntry } from './useTimeEntry';

export interface TimePickerProps extends Omit<StyledTextFieldProps, 'value' | 'defaultValue' | 'onChange'> {
  /** Minutes since midnight; from 1440 on they are the next day's. */
  value?: TimeValue;
  /** Gets the minutes, or an empty text when the field holds no time. */
  onChange?: (value: TimeValue) => void;
  /** Minutes between the times that can be entered. */
  step?: number;
  /** The earliest and the latest time of day that can be entered. One beyond them becomes the nearest. */
  minTime?: number;
  maxTime?: number;
  /**
   * Lets somebody move the time to the next day and back. Without it a typed time is always one of the day itself,
   * and a time of the next day only carries a mark.
   */
  showNextDay?: boolean;
}

/** A time of day, typed as people write it ("930p") or changed with the arrow keys. */
export function TimePicker({
  value = '',
  onChange,
  step = 1,
  minTime = 0,
  maxTime = Number.POSITIVE_INFINITY,
  showNextDay,
  error,
  slotProps,
  ...field
}: TimePickerProps) {
  const isNextDay = value !== '' && value >= MINUTES_PER_DAY;
  const entry = useTimeEntry(value, step, (entered) => {
    const changed = entered === '' ? '' : placeTime(entered);
    onChange?.(changed);
    return changed;
  });
  const placeTime = (entered: number) => {
    const minutes = Math.min(Math.max(entered, minTime), maxTime);
    return showNextDay && isNextDay ? minutes + MINUTES_PER_DAY : minutes;
  };
  // A phone's number pad has no letters for "AM" and "PM".
  const inputMode = /\d$/.test(formatTimeEntry(0)) ? 'numeric' : 'text';
  const flipDay = () => value !== '' && onChange?.(value + (isNextDay ? -MINUTES_PER_DAY : MINUTES_PER_DAY));
  const endAdornment = showNextDay ? (
    <NextDayToggle isNextDay={isNextDay} flip={flipDay} disabled={value === '' || field.disabled} />
  ) : (
    isNextDay && <NextDayMark />
  );
  return (
    <Field
      autoComplete="off"
      {...field}
      value={entry.text}
      error={error || entry.isWrong}
      slotProps={{
        ...slotProps,
        input: { endAdornment },
        // "9:30 AM" is read from left to right in every language.
        htmlInput: { dir: 'ltr', inputMode, ...slotProps?.htmlInput },
      }}
      onChange={(event) => entry.type(event.target.value)}
      onKeyDown={entry.pressKey}
      onFocus={(event) => event.target.select()}
      onBlur={(event) => {
        entry.finish();
        field.onBlur?.(event);
      }}
    />
  );
}

const Field = styled(StyledTextField)({ '& input': { textAlign: 'center' } });
