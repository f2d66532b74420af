import { parseUtcText } from '../../../../core/dates/formatDates';
import { type Moment, moment } from '../../../../core/dates/moment';

/** As the server keeps it: in UTC, without saying so. */
const writeServerTime = (time: Moment) => time.toISOString().slice(0, 16);

/** Takes the date and the time that clocks of the business show. */
export const toServerDateTime = (date: string, time: string) => writeServerTime(moment(`${date} ${time}`));

/** A stored time in the form in which it goes back: an answer may add seconds and a zone. */
export function readServerDateTime(text?: string | null) {
  const time = text ? parseUtcText(text) : undefined;
  return time?.isValid() ? writeServerTime(time) : null;
}

export const isAhead = (serverTime: string | null) =>
  serverTime !== null && parseUtcText(serverTime).isAfter();
