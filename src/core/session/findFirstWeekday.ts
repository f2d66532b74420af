import type { Business } from './sessionRecords';

/** The day on which a location's weeks start, from 0 for Sunday. Sunday, too, where its record names none. */
export const findFirstWeekday = (business?: Pick<Business, 'firstDayOfWeek'>) =>
  (business?.firstDayOfWeek ?? 1) - 1;
