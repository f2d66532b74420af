import { setMinutesOfDay } from '../../../core/dates/minutesOfDay';
import { moment } from '../../../core/dates/moment';
import { i18n } from '../../../i18n/i18n';
import { roundToTwoDecimals } from '../../../i18n/numberFormats';
import type { TimeValue } from '../../../ui/time/useTimeEntry';

export enum DayType {
  FULL_DAY = 'FULL_DAY',
  PARTIAL_DAY = 'PARTIAL_DAY',
}

/** When a worker wants to be away. Days are texts (2027-03-09), times are minutes on the clock of the location. */
export interface TimeOffDates {
  dayType: DayType;
  startDate: string;
  /** Of full days; hours lie on the first day. */
  endDate: string;
  startTime: TimeValue;
  endTime: TimeValue;
}

export const NO_DATES: TimeOffDates = {
  dayType: DayType.FULL_DAY,
  startDate: '',
  endDate: '',
  startTime: '',
  endTime: '',
};

const MS_PER_HOUR = 3_600_000;

/** Empty until the dates are complete. */
export function describeDates(dates: TimeOffDates) {
  const { dayType, startDate, endDate, startTime, endTime } = dates;
  const fromDate = startDate && formatDay(startDate);
  if (!fromDate) return '';
  if (dayType === DayType.PARTIAL_DAY) {
    const period = findPeriod(dates);
    if (startTime === '' || endTime === '' || !period) return '';
    const count = roundToTwoDecimals((period.endDateTime - period.startDateTime) / MS_PER_HOUR);
    const duration = i18n.t('timeOff:new-request-dates-label-duration-hour', { count });
    return i18n.t('timeOff:new-request-dates-label-partial-day', { date: fromDate, duration });
  }
  if (!endDate) return '';
  if (endDate === startDate) return fromDate;
  return i18n.t('timeOff:new-request-dates-label-full-day-range', { fromDate, toDate: formatDay(endDate) });
}

const formatDay = (day: string) => moment(day).format('ll');

/** The first and the last moment of the time off; nothing until there is a day for each. */
export function findPeriod({ dayType, startDate, endDate, startTime, endTime }: TimeOffDates) {
  const isAllDay = dayType === DayType.FULL_DAY;
  if (!startDate || (isAllDay && !endDate)) return undefined;
  const firstDay = moment(startDate);
  const start = isAllDay || startTime === '' ? firstDay : setMinutesOfDay(firstDay, startTime);
  const end =
    isAllDay || endTime === ''
      ? moment(endDate || startDate).endOf('day')
      : setMinutesOfDay(firstDay, endTime);
  return { isAllDay, startDateTime: start.valueOf(), endDateTime: end.valueOf() };
}
