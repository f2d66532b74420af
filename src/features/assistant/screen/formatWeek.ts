import { type MomentInput, moment } from '../../../core/dates/moment';

/** For texts that name a week: "Jan 6" and "12". */
export function formatWeek(startOfWeek: MomentInput, endOfWeek: MomentInput) {
  return { startDate: moment(startOfWeek).format('MMM D'), endDate: moment(endOfWeek).format('D') };
}
