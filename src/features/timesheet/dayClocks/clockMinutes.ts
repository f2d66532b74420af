import { listSameTimes } from '../../../core/dates/listSameTimes';
import { getMinutesOfDay, setMinutesOfDay } from '../../../core/dates/minutesOfDay';
import { type Moment, moment } from '../../../core/dates/moment';
import type { ClockRow } from '../state/clocksV2Slice';

/** The day of the timesheet where the clock was punched: it begins when the clocks there show midnight. */
function findLocalDay(day: Moment, { clockInTimezone }: ClockRow) {
  return clockInTimezone ? moment.tz(day.format('YYYY-MM-DD'), clockInTimezone) : day;
}

/** When the clock was punched, in the time of the place. */
export function readLocalTime({ clockTime, clockInTimezone }: ClockRow) {
  if (clockTime === undefined) return undefined;
  const time = moment(clockTime);
  return clockInTimezone ? time.tz(clockInTimezone) : time;
}

/** What the clock on the wall showed, in minutes since the start of the day; 1440 and more on the next day. */
export function readClockMinutes(row: ClockRow, day: Moment) {
  const time = readLocalTime(row);
  return time && getMinutesOfDay(time, findLocalDay(day, row));
}

/** The moment of a clock for which somebody enters `minutes`. In an hour that comes twice, it stays where it was. */
export function findClockTime(minutes: number, row: ClockRow, day: Moment) {
  const time = setMinutesOfDay(findLocalDay(day, row), minutes);
  const offset = readLocalTime(row)?.utcOffset();
  return (listSameTimes(time).find((same) => same.utcOffset() === offset) ?? time).valueOf();
}
