import { type MomentInput, moment } from './moment';

/** The Sunday on or before a date, as the server names weeks, whichever day the business starts its weeks on. */
export function weekStartOf(date: MomentInput) {
  const sunday = moment(date).day(0);
  return { year: sunday.year(), weekStartDayOfTheYear: sunday.dayOfYear() };
}

/** Where today stands (0 to 6) in a week that starts on the given day (0 is Sunday). */
export function todayIndexInWeek(firstDayOfWeek: number) {
  return (moment().day() - firstDayOfWeek + 7) % 7;
}
