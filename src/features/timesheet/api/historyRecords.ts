import type { ClockRecord } from '../../timekeeping/shared/clockRecords';

type Time = number | string;

export interface HistoryActor {
  /** "Tavrin" when the system made the change itself. */
  workerId?: string;
  firstName?: string;
  lastName?: string;
  pictureUrl?: string;
  nickName?: string;
}

/** What happened to a punch after it was made. */
export interface ClockChange {
  changeId: string;
  initiatedBy?: HistoryActor;
  /** Anything but these two is an addition. */
  eventType?: 'Note' | 'Delete' | (string & {});
  note?: string;
  createdDate?: Time;
}

/** One change of a timesheet day. */
export interface HistoryEvent {
  type:
    | 'APPROVAL'
    | 'ASSESS'
    | 'CLOCK'
    | 'CONSENT'
    | 'FIXEDHOLIDAY'
    | 'HAZARDPAY'
    | 'NOTE'
    | 'OTHERPAY'
    | 'PTO'
    | 'SCHEDULE'
    | 'TIP'
    | 'VSL';
  actionDate?: Time;
  initiatedBy?: HistoryActor;
  /** Of VSL it is a flag: on the voluntary standby list, or off it. */
  data?: HistoryData | boolean;
}

/** What changed. Each type fills the fields that it needs; pairs hold the value before and after. */
export interface HistoryData extends Partial<ClockRecord> {
  action?: 'Confirm' | 'Comment' | 'Decline' | 'Acknowledged' | 'Pending' | (string & {});
  eventType?: 'Create' | 'Edit' | 'Update' | 'Delete' | 'Note' | (string & {});
  note?: string;

  /** Of a changed schedule; the first one decides. */
  editTypes?: string[];
  /** 1 is the first schedule. */
  majorVersion?: number;
  fromWorker?: HistoryActor;
  toWorker?: HistoryActor;

  /** Of a consent: "Clopening", "ClockChange" or "AutoAttestation". */
  type?: string;
  initiatorType?: 'EmployeeInitiated' | 'EmployerInitiated';
  generatedAt?: Time;
  violationApi?: { generatedAt?: Time };
  reasonApi?: { displayName?: string };

  /** Of time off and other pay. */
  fromType?: string;
  toType?: string;
  fromStartTime?: Time;
  toStartTime?: Time;
  fromEndTime?: Time;
  toEndTime?: Time;
  fromMinutes?: number;
  toMinutes?: number;
  fromAmount?: number;
  toAmount?: number;
  /** "Currency", or else the amount is in minutes. */
  fromPenaltyType?: string;
  toPenaltyType?: string;
  fromLocationId?: string;
  toLocationId?: string;
  hazardPayTypeApi?: { name?: string };
  startDate?: Time;
  endDate?: Time;

  /** Of a punch. */
  createdDate?: Time;
  /** The platform on which it was made. */
  originatingSystemType?: string;
  managerOverride?: boolean;
  changeRequestHistory?: ClockChange[];
}
