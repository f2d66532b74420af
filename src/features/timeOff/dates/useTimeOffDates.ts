import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { DayType, findPeriod, type TimeOffDates } from './timeOffDates';
import { useLowestStartDate } from './useLowestStartDate';

/** Dates while they are being chosen. `finish` gets them once they are complete and in order. */
export function useTimeOffDates(
  givenDates: TimeOffDates,
  timeOffReasonId: string,
  finish: (dates: TimeOffDates) => void,
) {
  const { t } = useTexts('timeOff');
  const { lowestDate } = useLowestStartDate(timeOffReasonId);
  const [chosenDates, setDates] = useState(givenDates);
  const [isRefused, setIsRefused] = useState(false);
  const dates = dropEarlyDays(chosenDates, lowestDate);
  const { dayType, startDate, endDate, startTime, endTime } = dates;

  const hasTimes = startTime !== '' && endTime !== '';
  const isComplete = startDate !== '' && (dayType === DayType.FULL_DAY ? endDate !== '' : hasTimes);
  const period = findPeriod(dates);
  // Compares the moments and not the times of day: in one night of the year, the clocks skip an hour.
  const isInOrder = !period || period.startDateTime < period.endDateTime;
  return {
    dates,
    lowestDate,
    change(fields: Partial<TimeOffDates>) {
      setDates({ ...dates, ...fields });
      setIsRefused(false);
    },
    done() {
      if (isComplete && isInOrder) finish(dates);
      else setIsRefused(true);
    },
    /** For each field: marks it while it is still empty and somebody has tried to go on. */
    mark: (value: string | number) => {
      const isMissing = isRefused && value === '';
      return { error: isMissing, helperText: isMissing && t('onboard:account-creation.field-required') };
    },
    message:
      isRefused && !isInOrder
        ? t(
            startTime === endTime
              ? 'new-request-date-range-error-message-end-time-same'
              : 'new-request-date-range-error-message-end-time-before',
          )
        : undefined,
  };
}

/** Empties the days that lie before the first one allowed. */
function dropEarlyDays(dates: TimeOffDates, lowestDate: string) {
  const startDate = dates.startDate < lowestDate ? '' : dates.startDate;
  return { ...dates, startDate, endDate: dates.endDate < (startDate || lowestDate) ? '' : dates.endDate };
}
