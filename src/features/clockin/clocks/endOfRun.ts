import { MINUTES_PER_DAY, setMinutesOfDay } from '../../../core/dates/minutesOfDay';
import { moment } from '../../../core/dates/moment';
import type { Business } from '../../../core/session/sessionRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { getLastPunch, getPunchTime, type ShiftRun } from './shiftRuns';

/** When a location closes, in its own time zone. */
export type OpeningHours = Pick<Business, 'timeZone' | 'hours'>;

/**
 * Until when somebody can go on with a run, in milliseconds: from their last punch on, for the longest time that their
 * location lets anybody work. Where it sets none, for a day.
 */
export const findLongestEnd = (run: ShiftRun, { maxWorkDurationMinutes }: LocationTAConfig) =>
  getPunchTime(getLastPunch(run))
    .add(maxWorkDurationMinutes || MINUTES_PER_DAY, 'minutes')
    .valueOf();

/**
 * When a run counts as over because its place has closed, in milliseconds: some time after closing, after the end of
 * the planned shift and after the last punch. `Infinity` where closing time doesn't count, and for whoever came after
 * it.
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
