import { type MomentInput, moment } from './moment';

/**
 * Moves a date later by its offset from UTC, where that is ahead: the UTC text of a local midnight then carries the
 * local day. West of UTC it does so anyway. The server's week starts and stored dates expect this.
 */
export function shiftByUtcOffset(date: MomentInput) {
  const inBusinessZone = moment(moment(date).valueOf());
  return inBusinessZone.add(Math.max(0, inBusinessZone.utcOffset()), 'minutes');
}
