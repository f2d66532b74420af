import styled from '@emotion/styled';
import { AdapterMoment } from '@mui/x-date-pickers/AdapterMoment';
import { DateCalendar } from '@mui/x-date-pickers/DateCalendar';
import { LocalizationProvider } from '@mui/x-date-pickers/LocalizationProvider';
import { memo } from 'react';
import { formatIsoDate } from '../../core/dates/formatDates';
import { type Moment, moment } from '../../core/dates/moment';
import { useTexts } from '../../i18n/useTexts';
import { FormErrorText } from '../feedback/FormErrorText';
import { CalendarDay } from './CalendarDay';

interface DatePickerCalendarProps {
  /** Days are texts: 2027-03-09. */
  value?: string | null;
  onChange: (day: string) => void;
  /** The first and the last day that can be picked. */
  min?: string | null;
  max?: string | null;
  /** Stands above the month. */
  message?: string;
  error?: string;
  /** Puts the focus on the chosen day, or on today. */
  autoFocus?: boolean;
}

/** A month to pick a day from. It is large: load it with what opens it. */
export const DatePickerCalendar = memo(function DatePickerCalendar({
  value,
  onChange,
  min,
  max,
  message,
  error,
  autoFocus,
}: DatePickerCalendarProps) {
  const { t } = useTexts('global');
  const pick = (day: Moment | null) => day && onChange(formatIsoDate(day));
  return (
    <LocalizationProvider
      dateAdapter={AdapterMoment}
      dateLibInstance={moment}
      adapterLocale={moment.locale()}
      localeText={{
        previousMonth: t('previous'),
        nextMonth: t('next'),
        calendarViewSwitchingButtonAriaLabel: () => t('date'),
      }}
    >
      {message && <Message>{message}</Message>}
      <FormErrorText error={{ message: error }} />
      <Month
        reduceAnimations
        slots={SLOTS}
        // Picks at once: the library would first draw the month again, although a tap mostly closes it.
        slotProps={{ day: { onDaySelect: pick } }}
        autoFocus={autoFocus}
        value={value ? moment(value) : null}
        minDate={min ? moment(min) : undefined}
        maxDate={max ? moment(max) : undefined}
        onChange={(day, progress) => {
          // Choosing a year is only the way to a day.
          if (progress === 'finish') pick(day);
        }}
      />
    </LocalizationProvider>
  );
});

const SLOTS = { day: CalendarDay };

const Message = styled.p(({ theme }) => ({ margin: 0, color: theme.colors.title, fontWeight: 500 }));

/** A day is as large as a finger, or what a narrow phone has room for. */
const DAY = 'min(44px, 12vw)';

const Month = styled(DateCalendar)(({ theme }) => ({
  width: `calc(7 * ${DAY})`,
  height: 'auto',
  maxHeight: 'none',
  // On a low screen the dialog scrolls. Otherwise the last weeks would be cut off.
  flexShrink: 0,
  '& .MuiPickersCalendarHeader-root': { maxHeight: 'none', margin: 0, padding: 0, paddingInlineStart: 12 },
  '& .MuiPickersCalendarHeader-root button': { width: 44, height: 44 },
  '& .MuiDayCalendar-weekDayLabel': { width: DAY, margin: 0, color: theme.colors.tableCell },
  '& .MuiDayCalendar-weekContainer': { margin: 0 },
  '& .MuiDayCalendar-slideTransition': { minHeight: `calc(6 * ${DAY})` },
  '& [role=gridcell]': {
    width: DAY,
    height: DAY,
    padding: 0,
    border: 0,
    borderRadius: '50%',
    background: 'none',
    color: theme.colors.title,
    font: 'inherit',
    fontSize: '0.875rem',
    '&:focus': { background: 'rgba(79, 93, 186, 0.12)' },
    // The month's edge would cut off a ring around the day.
    '&:focus-visible': { outlineColor: 'currentColor', outlineOffset: -4 },
    '&:disabled': { color: 'rgba(0, 0, 0, 0.38)' },
    '&[aria-current]': { boxShadow: `inset 0 0 0 1px ${theme.colors.tableCell}` },
    '&[aria-selected=true]': { background: theme.colors.primary, boxShadow: 'none', color: '#fff' },
    '&[aria-selected=true]:disabled': { opacity: 0.6 },
  },
  '& .Mui-selected.Mui-selected': { background: theme.colors.primary },
  '& .MuiYearCalendar-root': { width: '100%' },
}));
