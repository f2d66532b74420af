/*
 * Lets a worker choose the dates of time off on a draft that stays apart from the caller's dates
 * until it is confirmed. `useTimeOffDates` keeps the draft; the fields show its values and send
 * back just the part that changed. Going back calls `close` with nothing, while the done button
 * hands over the dates only if they are complete and in order. Otherwise the dialog stays open and
 * shows what is missing or wrong.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { DateField } from '../../../ui/dates/DateField';
import { FullScreenDialog } from '../../../ui/dialogs/FullScreenDialog';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { RadioOption } from '../../../ui/forms/RadioOption';
import { TimeField } from '../../../ui/time/TimeField';
import { DayType, type TimeOffDates } from './timeOffDates';
import { useTimeOffDates } from './useTimeOffDates';

interface TimeOffDatesDialogProps extends DialogProps<TimeOffDates> {
  /**
   * Only the starting value: the draft is kept in state, so a later change of this prop does not
   * reach an open dialog.
   */
  dates: TimeOffDates;
  /**
   * Decides how far back the days may lie. While it is empty, no limit is asked for and any day
   * will do.
   */
  timeOffReasonId: string;
}

/** Whole days, or some hours of one. */
export function TimeOffDatesDialog({
  isOpen,
  close,
  dates: given,
  timeOffReasonId,
}: TimeOffDatesDialogProps) {
  const { t } = useTexts('timeOff');
  // `close` goes in as `finish`, so complete dates become the dialog's result. The returned
  // `dates` already lack days before `lowestDate`: a start day that suits one reason can turn up
  // empty for another.
  const { dates, lowestDate, change, done, mark, message } = useTimeOffDates(given, timeOffReasonId, close);
  const { dayType, startDate, endDate, startTime, endTime } = dates;
  // Switching the day type only swaps the fields; an end day or times already chosen stay in the
  // draft. The end day can't lie before the start day: if the start moves to 2027-03-10, an end of
  // 2027-03-09 is emptied.
  return (
    <FullScreenDialog
      isOpen={isOpen}
      title={t('select-dates-header-label')}
      back={() => close()}
      done={done}
      doneText={t('header-done-button-label')}
    >
      <Group style={{ gap: 0 }}>
        <Legend>{t('new-request-day-type-header-label')}</Legend>
        <RadioOption
          label={t('new-request-day-type-option-label-full-day')}
          name="dayType"
          checked={dayType === DayType.FULL_DAY}
          onChange={() => change({ dayType: DayType.FULL_DAY })}
        />
        <RadioOption
          label={t('new-request-day-type-option-label-partial-day')}
          name="dayType"
          checked={dayType === DayType.PARTIAL_DAY}
          onChange={() => change({ dayType: DayType.PARTIAL_DAY })}
        />
      </Group>
      <Group>
        <Legend>{t('new-request-date-range-header-label')}</Legend>
        <DateField
          required
          placeholder={t('new-request-date-range-start-date-placeholder')}
          min={lowestDate}
          value={startDate}
          {...mark(startDate)}
          onChange={(day) => change({ startDate: day })}
        />
        {dayType === DayType.FULL_DAY ? (
          <DateField
            required
            placeholder={t('new-request-date-range-end-date-placeholder')}
            min={startDate || lowestDate}
            value={endDate}
            {...mark(endDate)}
            onChange={(day) => change({ endDate: day })}
          />
        ) : (
          <>
            <TimeField
              required
              placeholder={t('new-request-date-range-start-time-placeholder')}
              value={startTime}
              {...mark(startTime)}
              onChange={(time) => change({ startTime: time })}
            />
            <TimeField
              required
              placeholder={t('new-request-date-range-end-time-placeholder')}
              value={endTime}
              {...mark(endTime)}
              onChange={(time) => change({ endTime: time })}
            />
          </>
        )}
      </Group>
      <FormErrorText error={{ message }} extraStyle={ERROR} />
    </FullScreenDialog>
  );
}

const ERROR = { color: '#d02e2e', fontSize: '0.875rem' };

/**
 * Browsers don't let a fieldset get narrower than its content by default; `minWidth: 0` lifts
 * that, so long labels can't widen the dialog.
 */
const Group = styled.fieldset({
  display: 'grid',
  gap: 12,
  minWidth: 0,
  margin: '0 0 24px',
  padding: 0,
  border: 0,
  '& .MuiInput-root': { minHeight: 44 },
});

/**
 * The grid's `gap` does not apply to a legend, so the padding makes the distance to the first
 * field.
 */
const Legend = styled.legend(({ theme }) => ({
  padding: '0 0 8px',
  color: theme.colors.title,
  fontSize: '1rem',
  fontWeight: 500,
}));
