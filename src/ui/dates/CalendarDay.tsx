import type { PickerDayProps } from '@mui/x-date-pickers/PickerDay';
import { memo, useLayoutEffect, useRef } from 'react';

/**
 * A day of the calendar as a plain button, with the looks that `DatePickerCalendar` gives it. A month draws forty of them:
 * with the library's own, people on a cheap phone waited for each month.
 */
export const CalendarDay = memo(function CalendarDay({ day, ...props }: PickerDayProps) {
  const { disabled, selected, outsideCurrentMonth, isAnimating, autoFocus = false } = props;
  const button = useRef<HTMLButtonElement>(null);
  // Before the frame is drawn: the keyboard goes on from here.
  useLayoutEffect(() => {
    if (autoFocus && !disabled && !isAnimating) button.current?.focus();
  }, [autoFocus, disabled, isAnimating]);
  const cell = { role: props.role, 'aria-colindex': props['aria-colindex'] };
  // Only fills the week.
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
        // Only the keyboard goes on from here. A finger has picked the day by then: the month needn't be drawn before that.
        if (event.target.matches(':focus-visible')) props.onFocus?.(event, day);
      }}
      onBlur={(event) => {
        // From one day to the next, the month keeps the focus: it needn't be drawn without and with it again.
        if (!event.relatedTarget?.matches('[role=gridcell]')) props.onBlur?.(event, day);
      }}
      onKeyDown={(event) => props.onKeyDown?.(event, day)}
    >
      {day.format('D')}
    </button>
  );
});
