import type { LocationTAConfig } from '../../../src/features/timekeeping/shared/LocationTAConfig';

const usual: LocationTAConfig = {
  decimalScale: 2,
  numberOfPayPeriodsToDisplay: 3,
  earlyClockInTolerance: 15,
  lateClockInTolerance: 15,
  allowLateClockIn: true,
  maxWorkDurationMinutes: 16 * 60,
  // A forgotten clock-out is one after 16 hours. Counted from the end of the shift, it would be all that the clock
  // shows at night.
  timeClockMissedClockOutCondition: 'MaxWorkDurationOnly',
  allowClockInWithoutShift: true,
  workTransferEnabled: true,
  clockInViaOption: 'WorkforceSharingGroup',
  enableCaptureWorkRole: true,
  scheduleChangeConsentOption: 'No',
  enableMealBreaks: true,
  enableRestBreaks: true,
  minMealDurationMins: 30,
  minRestDurationMins: 15,
  enableRateShift: true,
};

/**
 * The rules of each location. The pier watches where people clock in, and how much they rest before they do. Sunset
 * Avenue asks about missed meals and tips.
 */
export const taConfigs: Record<string, LocationTAConfig> = {
  'loc-pier': {
    ...usual,
    enforceClockInsideGeofenceRadius: true,
    clopeningConsentEnabled: true,
    clopeningRuleOptions: { crossBorderClopeningOption: 'Home', clopeningMinutes: 600 },
  },
  'loc-sunset': {
    ...usual,
    enableMissMealWaiver: true,
    includeMealBreakEnabled: true,
    missMealThresholdMins: 4 * 60,
    missMealMaxWaiverMins: 10 * 60,
    promptEmployeeTips: true,
  },
  'loc-rhein': { ...usual, allowLateClockIn: false },
};
