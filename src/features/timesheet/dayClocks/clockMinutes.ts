import { getMinutesOfDay, setMinutesOfDay } from '../../../core/dates/minutesOfDay';
import { type Moment, moment } from '../../../core/dates/moment';
import type { ClockRow } from '../state/clocksV2Slice';

/** The day of the timesheet where the clock was punched: it begins when the clocks there show midnight. */
function findLocalDay(day: Moment, timeZone?: string) {
  return timeZone ? moment.tz(day.format('YYYY-MM-DD'), timeZone) : day;
}

/** What the clock on the wall showed, in minutes since the start of the day; 1440 and more on the next day. */
export function readClockMinutes({ clockTime, clockInTimezone }: ClockRow, day: Moment) {
  if (clockTime === undefined) return undefined;
  const localDay = findLocalDay(day, clockInTimezone);
  const time = moment(clockTime);
  return getMinutesOfDay(clockInTimezone ? time.tz(clockInTimezone) : time, localDay);
}

export const toClockTime = (minutes: number, day: Moment, timeZone?: string) =>
  setMinutesOfDay(findLocalDay(day, timeZone), minutes).valueOf();
