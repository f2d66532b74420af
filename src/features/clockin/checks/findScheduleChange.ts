import type { ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';
import type { LocationTAConfig } from '../../timekeeping/shared/LocationTAConfig';
import { getPunchTime, toMs } from '../clocks/shiftRuns';
import type { ScheduleChangeConsentData } from '../state/consentsSlice';

const MINUTE_MS = 60_000;

interface PunchToCheck {
  /** Absent for a transfer. */
  clockType?: 'ShiftBegin' | 'ShiftEnd';
  config: LocationTAConfig;
  /** The shift that the worker leaves or begins. Absent where none is planned, or they come back to one. */
  shift?: Shift;
  records: ClockRecord[];
}

/** How punching now changes the worker's schedule. Undefined when that is too little to ask for their consent. */
export function findScheduleChange(punch: PunchToCheck): ScheduleChangeConsentData | undefined {
  const { clockType, config, shift, records } = punch;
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
    if (!shift || !threshold) return undefined;
    const cameEarlyBy = measureEarliness(shift, records);
    const leftLateBy = Date.now() - toMs(shift.endDate);
    const isShorterAtBothEnds = cameEarlyBy < 0 && leftLateBy < 0;
    const showConfirmation = !(config.scheduleChangeConsentOption === 'AddMove' && isShorterAtBothEnds);
    const changes =
      config.premiumDiffCalculation === 'NetDiff' ? [leftLateBy, cameEarlyBy + leftLateBy] : [leftLateBy];
    const change = changes.find(isLarge);
    return change === undefined ? undefined : describe(change, showConfirmation);
  }

  if (!clockType || !shift) return describe(0);
  const comesEarlyBy = toMs(shift.startDate) - Date.now();
  return isLarge(comesEarlyBy) ? describe(comesEarlyBy) : undefined;
}

/**
 * By how many milliseconds the worker came early. A transfer is a clock-in, too: the one nearest to the start counts.
 */
function measureEarliness({ startDate }: Shift, records: ClockRecord[]) {
  const [nearest = 0] = records
    .filter(({ clockType }) => clockType === 'ShiftBegin' || clockType === 'TransitionIn')
    .map((record) => toMs(startDate) - getPunchTime(record).valueOf())
    .sort((one, other) => Math.abs(one) - Math.abs(other));
  return nearest;
}
