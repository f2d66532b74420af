import { MINUTES_PER_DAY } from '../../../core/dates/minutesOfDay';

/**
 * On which day an entered time of day falls, as minutes since the start of the first one. A step over midnight goes on
 * to the other day, and a time after the next midnight stays on that day.
 */
export function followMidnight(entered: number, current: number | undefined, step: number) {
  if (current === undefined) return entered;
  const near = [current, current + step, current - step].find(
    (minutes) => minutes >= 0 && minutes < 2 * MINUTES_PER_DAY && minutes % MINUTES_PER_DAY === entered,
  );
  return near ?? (current > MINUTES_PER_DAY ? entered + MINUTES_PER_DAY : entered);
}
