import { formatDateRange } from '../../../core/dates/formatDates';
import { moment } from '../../../core/dates/moment';
import type { AssessmentPeriod } from '../api/rewardsRecords';

/** A period that a worker can look at. */
export interface PeriodListEntry extends AssessmentPeriod {
  /** Holds today. */
  isActive: boolean;
  /** Hasn't begun. */
  disabled: boolean;
  /** "Jan 1 - Jan 7". */
  dateText: string;
}

export function toListEntry(period: AssessmentPeriod): PeriodListEntry {
  const { startDate, endDate } = period;
  return {
    ...period,
    isActive: moment().isBetween(startDate, endDate, 'day', '[]'),
    disabled: moment().isBefore(startDate, 'day'),
    dateText: formatDateRange(startDate, endDate),
  };
}

export type PeriodDays = Pick<AssessmentPeriod, 'startDate' | 'endDate'>;

export const isSamePeriod = (one?: PeriodDays, other?: PeriodDays) =>
  one?.startDate === other?.startDate && one?.endDate === other?.endDate;

/** How far a period has come. `daysToEnd` is 1 on its last day, and also on the day before. */
export function findPeriodStatus({ startDate, endDate }: PeriodDays) {
  const isPast = moment().isAfter(endDate, 'day');
  return {
    daysToEnd: Math.max(1, Math.ceil(moment(endDate).diff(moment(), 'days', true))),
    isPast,
    isNow: !isPast && !moment().isBefore(startDate, 'day'),
  };
}
