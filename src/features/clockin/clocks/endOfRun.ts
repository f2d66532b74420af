import { MINUTES_PER_DAY, setMinutesOfDay } from '../../../core/dates/minutesOfDay';
import { moment } from '../../../core/dates/moment';
import type { Business } from '../../../core/session/sessionRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { getLastPunch, getPunchTime, type ShiftRun } from './shiftRuns';

/** When a location closes, and by which clocks. */
export type OpeningHours = Pick<Business, 'timeZone' | 'hours'>;

/**
 * Until when somebody may go on with a shift that they have begun: nobody works longer. Where the location sets no longest
 * time, a day is one.
 */
export const findLongestEnd = (run: ShiftRun, { maxWorkDurationMinutes }: LocationTAConfig) =>
  getPunchTime(getLastPunch(run))
    .add(maxWorkDurationMinutes || MINUTES_PER_DAY, 'minutes')
    .valueOf();

/**
 * When the place where somebody works no longer expects them to be there: some time after closing, after the end of their
 * shift and after their last punch. It is never where closing time doesn't count, and for whoever came after it.
 */
export function findClosingEnd(
  run: ShiftRun,
  { missedClockoutThresholdMins, timeClockMissedClockOutCondition }: LocationTAConfig,
  { timeZone, hours }: OpeningHours = {},
) {
  if (!missedClockoutThresholdMins || timeClockMissedClockOutCondition === 'MaxWorkDurationOnly') {
    return Number.POSITIVE_INFINITY;
  }
  const cameAt = getPunchTime(run.arrival);
  if (timeZone) cameAt.tz(timeZone);
  const today = hours?.find(({ dayOfTheWeek }) => dayOfTheWeek === cameAt.day() + 1);
  const closing = today && setMinutesOfDay(cameAt, today.endMinutes);
  if (!closing?.isAfter(cameAt)) return Number.POSITIVE_INFINITY;
  return moment
    .max(closing, getPunchTime(getLastPunch(run)), moment(run.shift?.endDate ?? 0))
    .add(missedClockoutThresholdMins, 'minutes')
    .valueOf();
}
