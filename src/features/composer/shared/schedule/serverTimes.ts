import { parseUtcText } from '../../../../core/dates/formatDates';
import { moment } from '../../../../core/dates/moment';

/** What clocks of the business show at this time, as the server keeps it: in UTC, without saying so. */
export function toServerDateTime(date: string, time: string) {
  return moment(`${date} ${time}`).toISOString().slice(0, 16);
}

export const isAhead = (serverTime: string | null) =>
  serverTime !== null && parseUtcText(serverTime).isAfter();
