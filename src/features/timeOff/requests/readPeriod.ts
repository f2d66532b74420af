import { moment } from '../../../core/dates/moment';
import type { TimeOffRequest } from '../api/timeOffRecords';

/**
 * The first and the last moment of a request, on the clocks of the location that it was made for: seen from another
 * time zone, its days would begin and end in the middle of others. A cash-out by itself has no times.
 */
export function readPeriod({ startDateTime, endDateTime, business }: TimeOffRequest) {
  if (!startDateTime || !endDateTime) return undefined;
  const [start, end] = [moment(startDateTime), moment(endDateTime)];
  return business?.timeZone
    ? { start: start.tz(business.timeZone), end: end.tz(business.timeZone) }
    : { start, end };
}
