/** A worker's time off as the server tells it. The values of all these enumerations are the server's own words. */
export enum TimeOffUnit {
  DAYS = 'Days',
  HOURS = 'Hours',
}

export enum CashOutSource {
  /** A cash-out without time off. */
  CASH_OUT = 'CashOut',
  /** A cash-out that is part of a request for time off. */
  TIME_OFF = 'TimeOff',
}

export enum CashOutRequestType {
  STAND_ALONE = 'StandAlone',
  WITH_TIME_OFF_REQUEST = 'WithTimeoffRequest',
}

export enum TimeOffRequestStatus {
  APPROVED = 'Approved',
  CANCELED = 'Cancelled',
  DECLINED = 'Declined',
  PENDING = 'Pending',
}

/** One balance of a worker. */
export interface AccruedLedger {
  timeOffReasonId: string;
  /** The reason types that it belongs to. */
  timeOffTypeIds: string[];
  accrualTypeId?: string;
  accrualType?: { name?: string } | null;
  accrualUnit?: TimeOffUnit;
  /** In `accrualUnit`. Absent: nobody knows. */
  availableBalanceByUnit?: number;
  cashOutRequestTypes: CashOutRequestType[];
  timeOffReasonType?: TimeOffReasonType;
  bucketName?: string;
}

export interface TimeOffReasonType {
  objectId: string;
  name?: string;
  unit?: TimeOffUnit;
  /** The hours that make one day. */
  defaultAllDayTimeOffHours?: number;
  /** Workers may ask for it. */
  canRequest?: boolean;
  timeOffReasonTrackAccruals?: boolean;
  /** The balance of the group of reasons that are used up one after the other. */
  cascadingInfo?: TimeOffTypeBalance;
}

export interface TimeOffTypeBalance {
  /** The reason type that it belongs to. */
  objectId: string;
  balanceInUnit?: number;
  cascadingBalanceInUnit?: BucketBalance[] | null;
}

interface BucketBalance {
  accrualTypeId: string;
  name?: string;
  balanceInUnit?: number;
}

export interface TimeOffConfig {
  /** In days before today. */
  howLongInPastAllowToRequestTimeOff?: number | null;
}

/** What a worker asks for. Times are milliseconds since 1970; a cash-out without time off has none. */
export interface TimeOffRequestPayload {
  endDateAllDay: boolean;
  endDateTime: number | null;
  explanation: string;
  startDateAllDay: boolean;
  startDateTime: number | null;
  timeOffReasonId: string;
  /** Hours, as they were typed. */
  cashOutAmount: string | 0;
  isCashOutEnabled: boolean;
  cashOutSource: CashOutSource | null;
}

/** A request as the server keeps it. */
export interface TimeOffRequest extends Partial<Omit<TimeOffRequestPayload, 'cashOutAmount'>> {
  objectId?: string;
  status?: TimeOffRequestStatus;
  createdDate?: string;
  /** In minutes, while a worker asks for hours. */
  cashOutAmount?: number;
  timeOffReasonType?: TimeOffReasonType;
  /** The location that it was made for. */
  business?: { timeZone?: string };
}
