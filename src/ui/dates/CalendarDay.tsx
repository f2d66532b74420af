import type { PickerDayProps } from '@mui/x-date-pickers/PickerDay';
import { memo, useLayoutEffect, useRef } from 'react';

/**
 * A day of the calendar as a plain button, with the looks that `DatePickerCalendar` gives it. A month has forty of
 * them: drawn with the library's own, each month kept people on a cheap phone waiting.
 */
export const CalendarDay = memo(function CalendarDay({ day, ...props }: PickerDayProps) {
  const { disabled, selected, outsideCurrentMonth, isAnimating, autoFocus = false } = props;
  const button = useRef<HTMLButtonElement>(null);
  // Focuses the day before the frame is drawn, for the next arrow key may follow at once.
  useLayoutEffect(() => {
    if (autoFocus && !disabled && !isAnimating) button.current?.focus();
  }, [autoFocus, disabled, isAnimating]);
  const cell = { role: props.role, 'aria-colindex': props['aria-colindex'] };
  // The days of other months only fill the week.
  if (outsideCurrentMonth) return <div {...cell} />;
  const state = { 'aria-selected': selected, 'aria-current': props['aria-current'] };
  return (
    <button
      ref={button}
      type="button"
      {...cell}
      {...state}
      tabIndex={props.tabIndex}
      disabled={disabled}
      onClick={() => props.onDaySelect(day)}
      onFocus={(event) => {
        // `onFocus` has the month drawn again, for arrow keys to go on from this day. A tap would only wait for that.
        if (event.target.matches(':focus-visible')) props.onFocus?.(event, day);
      }}
      onBlur={(event) => {
        // A step to another day of the month is no loss of focus: the month would be drawn without and with it again.
        if (!event.relatedTarget?.matches('[role=gridcell]')) props.onBlur?.(event, day);
      }}
      onKeyDown={(event) => props.onKeyDown?.(event, day)}
    >
      {day.format('D')}
    </button>
  );
});
