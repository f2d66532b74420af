import type { ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { getPunchTime } from '../clocks/getActiveLastRecord';
import type { ScheduleChangeConsentData } from '../state/consentsReducer';

const MINUTE_MS = 60_000;

/** What a punch is checked against. A transfer has no type. */
interface PunchToCheck {
  clockType?: 'ShiftBegin' | 'ShiftEnd';
  config: LocationTAConfig;
  shifts: Shift[];
  records: ClockRecord[];
}

/** How the punch of this moment changes the worker's schedule, if so much that they have to consent. */
export function findScheduleChange(punch: PunchToCheck): ScheduleChangeConsentData | undefined {
  const { clockType, config, shifts, records } = punch;
  const { minThresholdAddShiftMins } = config;
  if (config.skipScheduleValidations || config.scheduleChangeConsentOption === 'No') return undefined;
  const describe = (change: number, showConfirmation = true): ScheduleChangeConsentData => ({
    minThresholdAddShiftMins,
    showConfirmation,
    type: change < 0 ? 'ClockReduce' : 'ClockAdd',
  });

  // A threshold of 15 minutes is passed when the 16th is full.
  const threshold = minThresholdAddShiftMins ? (minThresholdAddShiftMins + 1) * MINUTE_MS : 0;
  const isLarge = (change: number) => Math.abs(change) >= threshold;

  if (clockType === 'ShiftEnd') {
    const shift = shifts.find(({ shiftId }) => shiftId === records.at(-1)?.workerShiftId);
    if (!shift || !threshold) return undefined;
    const begin = records.findLast((record) => record.clockType === 'ShiftBegin');
    const cameEarlyBy = toMs(shift.startDate) - (begin ? getPunchTime(begin).valueOf() : 0);
    const leftLateBy = Date.now() - toMs(shift.endDate);
    const isShorterAtBothEnds = cameEarlyBy < 0 && leftLateBy < 0;
    const showConfirmation = !(config.scheduleChangeConsentOption === 'AddMove' && isShorterAtBothEnds);
    const changes =
      config.premiumDiffCalculation === 'NetDiff' ? [leftLateBy, cameEarlyBy + leftLateBy] : [leftLateBy];
    const change = changes.find(isLarge);
    return change === undefined ? undefined : describe(change, showConfirmation);
  }

  const shift =
    clockType &&
    shifts.find(({ shiftId }) => !records.some(({ workerShiftId }) => workerShiftId === shiftId));
  if (!shift) return describe(0);
  const comesEarlyBy = toMs(shift.startDate) - Date.now();
  return isLarge(comesEarlyBy) ? describe(comesEarlyBy) : undefined;
}

const toMs = (date?: number | string) => new Date(date ?? 0).getTime();
