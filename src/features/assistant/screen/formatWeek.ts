import { type MomentInput, moment } from '../../../core/dates/moment';

/** For texts that name a week: "Jan 27" and "Feb 2". */
export function formatWeek(startOfWeek: MomentInput, endOfWeek: MomentInput) {
  return { startDate: moment(startOfWeek).format('ll'), endDate: moment(endOfWeek).format('ll') };
}
