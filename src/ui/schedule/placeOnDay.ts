import { MINUTES_PER_DAY } from '../../core/dates/minutesOfDay';

/** Where a span of minutes lies on a strip that stands for one day, and how wide it is less a gap in pixels. */
export function placeOnDay(startMinutes: number, endMinutes: number, gap = 0) {
  const toPercent = (minutes: number) => (100 * minutes) / MINUTES_PER_DAY;
  return {
    insetInlineStart: `${toPercent(startMinutes)}%`,
    width: `calc(${toPercent(endMinutes - startMinutes)}% - ${gap}px)`,
  };
}
