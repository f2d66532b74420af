import { formatMinutesOfDay } from '../../core/dates/formatMinutes';
import { MINUTES_PER_DAY } from '../../core/dates/minutesOfDay';
import { moment } from '../../core/dates/moment';
import { parseTime } from './parseTime';

/** A time of day as the language writes it, or with 24 hours where `parseTime` could not read that back ("오전 9:30"). */
export function formatTimeEntry(minutes: number) {
  const text = formatMinutesOfDay(minutes);
  return parseTime(text, 1) === (minutes + MINUTES_PER_DAY) % MINUTES_PER_DAY
    ? text
    : moment.utc(0).add(minutes, 'minutes').format('HH:mm');
}
