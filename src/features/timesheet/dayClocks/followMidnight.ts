import { MINUTES_PER_DAY } from '../../../core/dates/minutesOfDay';

/**
 * On which day an entered time of day falls, as minutes since the start of the timesheet's. A step over midnight goes
 * on to the other day, and a time after the next midnight stays on that day. Below 0 is the evening before: somebody
 * whose shift begins at midnight may punch a little earlier.
 */
export function followMidnight(entered: number, current: number | undefined, step: number) {
  if (current === undefined) return entered;
  const near = [current, current + step, current - step].find(
    (minutes) => minutes < 2 * MINUTES_PER_DAY && (minutes + MINUTES_PER_DAY) % MINUTES_PER_DAY === entered,
  );
  if (near !== undefined) return near;
  if (current > MINUTES_PER_DAY) return entered + MINUTES_PER_DAY;
  return current < 0 && entered > MINUTES_PER_DAY / 2 ? entered - MINUTES_PER_DAY : entered;
}
