import type { Moment } from './moment';

/** No clocks go back by more than this. */
const AROUND_HOURS = 3;

/**
 * The moments at which the clock on the wall shows what it shows at this one, itself included: two in the hour that comes
 * twice when the clocks go back.
 */
export function listSameTimes(time: Moment) {
  const offsets = [-AROUND_HOURS, AROUND_HOURS].map((hours) => time.clone().add(hours, 'hours').utcOffset());
  return [...new Set(offsets)]
    .map((offset) => time.clone().add(time.utcOffset() - offset, 'minutes'))
    .filter((other) => other.format('D HH:mm') === time.format('D HH:mm'));
}
