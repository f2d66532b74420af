import type { Moment } from './moment';

export const MINUTES_PER_DAY = 1440;

/**
 * The moment at which the clock on the wall shows the given minutes since midnight, in the day's own time zone. From
 * 1440 on that is on the next day, below 0 on the day before. Minutes added to midnight would be an hour off on the
 * days when the clocks change. A time that the clocks skip is the moment at which they go forward: times keep their
 * order.
 */
export function setMinutesOfDay(day: Moment, minutes: number): Moment {
  const days = Math.floor(minutes / MINUTES_PER_DAY);
  const minutesLeft = minutes - days * MINUTES_PER_DAY;
  const hour = Math.floor(minutesLeft / 60);
  const time = day
    .clone()
    .startOf('day')
    .add(days, 'days')
    .set({ hour, minute: minutesLeft % 60 });
  return time.hour() > hour ? time.startOf('hour') : time;
}

/** The minutes since midnight that the clock on the wall shows; 1440 more for each day after `day`. */
export function getMinutesOfDay(time: Moment, day: Moment): number {
  const days = time.clone().startOf('day').diff(day.clone().startOf('day'), 'days');
  return days * MINUTES_PER_DAY + time.hour() * 60 + time.minute();
}
