import { moment } from '../../../core/dates/moment';

/** The start of the business's week that holds today. `firstDayOfWeek` counts from 1 for Sunday; without it, Saturday. */
export function findWeekStart(firstDayOfWeek?: number | null) {
  const now = moment();
  // The business has set the date library's own weeks, so they are no help here. These count from Sunday.
  const start = now
    .clone()
    .day((firstDayOfWeek ?? 0) - 1)
    .startOf('day');
  return start.isAfter(now) ? start.subtract(7, 'days') : start;
}
