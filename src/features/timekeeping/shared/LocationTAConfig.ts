/**
 * The rules of a location for timesheets and the time clock. Whatever the server leaves out is off or without limit.
 */
export interface LocationTAConfig {
  /** Fraction digits of hours and pay. */
  decimalScale?: number;
  /** How many pay periods back a worker may page. */
  numberOfPayPeriodsToDisplay?: number;

  earlyClockInTolerance?: number;
  lateClockInTolerance?: number;
  allowEarlyClockIn?: boolean;
  allowLateClockIn?: boolean;
  allowClockInWithoutShift?: boolean;
  enforceClockInsideGeofenceRadius?: boolean;
  workTransferEnabled?: boolean;
  clockInViaOption?: 'SingleLocation' | 'LocationGroup' | 'WorkforceSharingGroup';
  enableCaptureWorkRole?: boolean;
  enableRateShift?: boolean;

  maxWorkDurationMinutes?: number;
  missedClockoutThresholdMins?: number;
  /** "MaxWorkDurationOnly" or another condition. */
  timeClockMissedClockOutCondition?: string;

  enableMealBreaks?: boolean;
  enableRestBreaks?: boolean;
  minMealDurationMins?: number;
  minRestDurationMins?: number;
  enforceMealBreaksDuration?: boolean;
  enforceRestBreaksDuration?: boolean;
  enforceClockRestrictionsForManagers?: boolean;
  enableMissMealWaiver?: boolean;
  includeMealBreakEnabled?: boolean;
  missMealThresholdMins?: number;
  missMealMaxWaiverMins?: number;

  skipScheduleValidations?: boolean;
  /** "No", "AddMove" or another option. */
  scheduleChangeConsentOption?: string;
  minThresholdAddShiftMins?: number;
  /** "NetDiff" or another way. */
  premiumDiffCalculation?: string;
  clopeningConsentEnabled?: boolean;
  clopeningRuleOptions?: {
    /** "ClosingLocation", "OpeningLocation", "BothLocation" or another option. */
    crossBorderClopeningOption?: string;
    clopeningMinutes?: number;
    [rule: string]: unknown;
  };

  promptEmployeeTips?: boolean;
  /** With "Credit" nobody is asked for cash tips. */
  tipType?: string;
}
