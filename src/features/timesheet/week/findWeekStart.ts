import { moment } from '../../../core/dates/moment';

/**
 * The start of the business's week that holds today. `firstDayOfWeek` counts from 1 for Sunday; without it, Saturday.
 */
export function findWeekStart(firstDayOfWeek?: number | null) {
  const now = moment();
  // `day()` counts from Sunday, on whichever day the business has the date library's weeks start.
  const start = now
    .clone()
    .day((firstDayOfWeek ?? 0) - 1)
    .startOf('day');
  return start.isAfter(now) ? start.subtract(7, 'days') : start;
}
