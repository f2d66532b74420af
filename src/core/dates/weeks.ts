import { type MomentInput, moment } from './moment';

/** The Sunday on or before a date, as the server names weeks, whichever day the business starts its weeks on. */
export function weekStartOf(date: MomentInput) {
  const sunday = moment(date).day(0);
  return { year: sunday.year(), weekStartDayOfTheYear: sunday.dayOfYear() };
}

/** The seven days from a week's start, with their short names. */
export function weekDays(weekStart: MomentInput) {
  return Array.from({ length: 7 }, (_, index) => {
    const day = moment(weekStart).add(index, 'days');
    return { dayLabel: day.format('ddd'), dayOfYear: day.dayOfYear() };
  });
}

/** Where today stands (0 to 6) in a week that starts on the given day (0 is Sunday). */
export function todayIndexInWeek(firstDayOfWeek: number) {
  return (moment().day() - firstDayOfWeek + 7) % 7;
}
