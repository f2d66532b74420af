import type { ClockRecord, Shift } from '../../timekeeping/shared/clockRecords';
import type { HistoryEvent } from './historyRecords';

/** What a worker has said of a day's hours. */
export type AttestationStatus = 'Confirm' | 'Decline' | 'Skipped' | 'Pending';

/** How the hours of a pay period's last day fall on both sides of its midnight. */
export interface PayPeriodSplit {
  isLastDayOfPayPeriod?: boolean;
  totalHours?: number;
  totalMinutes?: number;
  totalHoursNextDay?: number;
  totalMinutesNextDay?: number;
}

/** One day of a worker without its lists. Amounts of time come twice, in hours and in minutes. */
export interface TimesheetDayMeta {
  timesheetIds?: string[];
  status?: string;
  attestationStatus?: AttestationStatus;
  hoursWorked?: number;
  minsWorked?: number;
  hoursScheduled?: number;
  minsScheduled?: number;
  /** In major currency units. */
  estimatedPay?: number;
  payPeriodBreakDown?: PayPeriodSplit;
  workerEngagementApi?: { mealWaived?: boolean; pictureUrl?: string; nickName?: string };
  [field: string]: unknown;
}

/** Two punches; the side that is missing is absent or empty. */
export interface ClockPair {
  in?: Partial<ClockRecord>;
  out?: Partial<ClockRecord>;
}

export interface TimeOffRecord {
  timeOffRequestId: string;
  /** "Vacation" or another type; an unknown one shows as it is. */
  type?: string;
  minutes?: number;
}

/** A day as the server sends it. */
export interface TimesheetDayRecord extends TimesheetDayMeta {
  shifts?: Shift[];
  clockIns?: (ClockPair | null)[];
  timeOffs?: TimeOffRecord[];
  timesheetHistory?: HistoryEvent[];
}
