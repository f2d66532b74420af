import type { Moment } from './moment';

/** How far before and after a time its clocks are compared: no change moves them by more. */
const AROUND_HOURS = 3;

/**
 * All moments of the day at which the clock on the wall shows the same as at `time`: two in the hour that comes twice
 * when the clocks go back, and otherwise `time` alone.
 */
export function listSameTimes(time: Moment) {
  const offsets = [-AROUND_HOURS, AROUND_HOURS].map((hours) => time.clone().add(hours, 'hours').utcOffset());
  return [...new Set(offsets)]
    .map((offset) => time.clone().add(time.utcOffset() - offset, 'minutes'))
    .filter((other) => other.format('D HH:mm') === time.format('D HH:mm'));
}
