/*
 * Decides from the settings and punches alone whether to offer a meal waiver, by finding where the
 * current work began, looking for a meal or an earlier answer, and measuring the time since.
 */
import { moment } from '../../../core/dates/moment';
import type { ClockInWorker, ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { findBeginOfWork, getPunchTime } from '../clocks/shiftRuns';

/** Whether somebody who clocks out now has missed a meal, and may say that they did without it. */
export function isMealWaiverDue(
  config: LocationTAConfig,
  { mealWaived }: Partial<ClockInWorker>,
  records: ClockRecord[],
) {
  const { enableMissMealWaiver, includeMealBreakEnabled, missMealThresholdMins, missMealMaxWaiverMins } =
    config;
  if (!enableMissMealWaiver || !includeMealBreakEnabled || mealWaived) return false;
  // A limit of 0 counts as not set and turns the question off.
  if (!missMealThresholdMins || !missMealMaxWaiverMins) return false;

  const beginIndex = findBeginOfWork(records);
  const begin = records[beginIndex];
  // A transfer may have asked the same already.
  const isSettled = records
    .slice(beginIndex + 1)
    .some(({ clockType, waiverType }) => clockType === 'MealBreakEnd' || waiverType);
  // This looks through all records, not just the current work: one waiver at a clock-out today
  // rules out another.
  const hasWaived = records.some(
    (record) =>
      record.clockType === 'ShiftEnd' &&
      record.waiverType === 'Waived' &&
      getPunchTime(record).isSame(moment(), 'day'),
  );
  // Fractions are kept and both limits are inclusive: with 300 and 400, 299.5 minutes are too few
  // and 400 still count.
  const workedMinutes = begin ? moment().diff(getPunchTime(begin), 'minutes', true) : 0;
  return (
    !isSettled &&
    !hasWaived &&
    workedMinutes >= missMealThresholdMins &&
    workedMinutes <= missMealMaxWaiverMins
  );
}
