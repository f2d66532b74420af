import { setMinutesOfDay } from '../../../core/dates/minutesOfDay';
import { moment } from '../../../core/dates/moment';
import type { Business } from '../../../core/session/sessionRecords';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';

/** When the worker really punched, whatever the timesheet has made of it since. */
export function getPunchTime({ originalClockTime, clockTime }: ClockRecord) {
  return moment(originalClockTime ?? clockTime);
}

/**
 * The last punch while it still counts. Whoever forgot to clock out is off the clock after the longest time that
 * anybody may work, and also soon after their location has closed, unless the condition is "MaxWorkDurationOnly".
 */
export function getActiveLastRecord(
  record: ClockRecord | undefined,
  maxWorkDurationMinutes = 0,
  missedClockoutThresholdMins = 0,
  business?: Pick<Business, 'timeZone' | 'hours'>,
  condition?: string,
) {
  if (!record) return null;
  const time = getPunchTime(record);
  if (business?.timeZone) time.tz(business.timeZone);
  const limits = [time.clone().add(maxWorkDurationMinutes, 'minutes')];

  const hours = business?.hours?.find(({ dayOfTheWeek }) => dayOfTheWeek === time.day() + 1);
  if (hours && condition !== 'MaxWorkDurationOnly') {
    limits.push(setMinutesOfDay(time, hours.endMinutes + missedClockoutThresholdMins));
  }
  return limits.some((limit) => moment().isAfter(limit)) ? null : record;
}
