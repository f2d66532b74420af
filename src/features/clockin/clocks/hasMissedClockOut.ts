import { setMinutesOfDay } from '../../../core/dates/minutesOfDay';
import { moment } from '../../../core/dates/moment';
import type { Business } from '../../../core/session/sessionRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { getPunchTime, type ShiftRun } from './shiftRuns';

/** When a location closes, and by which clocks. */
export type OpeningHours = Pick<Business, 'timeZone' | 'hours'>;

/**
 * Whether somebody has forgotten to clock out, by the rules of the place where they are: after the longest time that anybody
 * may work, and soon after closing time. The latter is only for those who came before it, and waits for the end of their
 * shift and for their last punch. With the condition "MaxWorkDurationOnly" it doesn't count.
 */
export function hasMissedClockOut(
  { progress, arrival, shift }: ShiftRun,
  config: LocationTAConfig,
  { timeZone, hours }: OpeningHours = {},
) {
  const last = progress.at(-1) ?? arrival;
  if (last.clockType === 'ShiftEnd') return false;
  const { maxWorkDurationMinutes = 0, missedClockoutThresholdMins = 0 } = config;
  const lastTime = getPunchTime(last);
  if (moment().isAfter(lastTime.clone().add(maxWorkDurationMinutes, 'minutes'))) return true;

  const cameAt = getPunchTime(arrival);
  if (timeZone) cameAt.tz(timeZone);
  const today = hours?.find(({ dayOfTheWeek }) => dayOfTheWeek === cameAt.day() + 1);
  const closing = today && setMinutesOfDay(cameAt, today.endMinutes);
  if (!closing?.isAfter(cameAt) || config.timeClockMissedClockOutCondition === 'MaxWorkDurationOnly') {
    return false;
  }
  const latest = moment.max(closing, lastTime, moment(shift?.endDate ?? 0));
  return moment().isAfter(latest.clone().add(missedClockoutThresholdMins, 'minutes'));
}
