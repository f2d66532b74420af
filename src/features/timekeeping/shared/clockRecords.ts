export type ClockType =
  | 'ShiftBegin'
  | 'ShiftEnd'
  | 'MealBreakBegin'
  | 'MealBreakEnd'
  | 'RestBreakBegin'
  | 'RestBreakEnd'
  /** Start at the next location or work role of a split shift. */
  | 'TransitionIn'
  | 'TransitionOut';

/** What a worker can do after each punch. */
export const nextClockTypes: Record<ClockType, ClockType[]> = {
  ShiftBegin: ['TransitionOut', 'ShiftEnd', 'MealBreakBegin', 'RestBreakBegin'],
  TransitionIn: ['TransitionOut', 'ShiftEnd', 'MealBreakBegin', 'RestBreakBegin'],
  MealBreakBegin: ['MealBreakEnd'],
  MealBreakEnd: ['ShiftEnd', 'TransitionOut', 'MealBreakBegin', 'RestBreakBegin'],
  RestBreakBegin: ['RestBreakEnd'],
  RestBreakEnd: ['TransitionOut', 'ShiftEnd', 'MealBreakBegin', 'RestBreakBegin'],
  ShiftEnd: ['ShiftBegin'],
  // Only time clocks of other systems send it. Somebody who has left a place that way can clock in anew here.
  TransitionOut: ['TransitionIn', 'ShiftBegin'],
};

/** Whether a punch begins or ends work at a place, or a break from it. */
type ClockKind = 'Begin' | 'End' | 'BreakBegin' | 'BreakEnd';

const clockKinds: Record<ClockType, ClockKind> = {
  ShiftBegin: 'Begin',
  ShiftEnd: 'End',
  MealBreakBegin: 'BreakBegin',
  MealBreakEnd: 'BreakEnd',
  RestBreakBegin: 'BreakBegin',
  RestBreakEnd: 'BreakEnd',
  TransitionIn: 'Begin',
  TransitionOut: 'End',
};

interface Typed {
  clockType?: ClockType;
}

/** The server may know more types than we do. */
export const isClockType = (name?: string | null): name is ClockType => Object.hasOwn(clockKinds, name ?? '');

/** Nothing for a type that we don't know. */
export const findClockKind = ({ clockType }: Typed) =>
  isClockType(clockType) ? clockKinds[clockType] : undefined;

/**
 * Whether work at a place or in a role begins with this punch. Those after it belong there, up to the next such one.
 */
export const isSegmentHead = (clock: Typed) => findClockKind(clock) === 'Begin';

export const isOfBreak = (clock: Typed) => Boolean(findClockKind(clock)?.startsWith('Break'));

/** Whether the worker gives up the meal that they were due. */
export type WaiverType = 'Waived' | 'NotWaived' | 'NotApplicable';

/** One punch. The server adds the fields from `clockInRecordId` on. */
export interface ClockRecord {
  clockType: ClockType;
  /** Sent in milliseconds since 1970. */
  clockTime: number | string;
  clockInLocation: string;
  workerId: string;
  workerRole: string | null;
  workerShiftId?: string | null;
  initiatorId?: string;
  isEnabled?: boolean;
  lat?: number;
  lng?: number;
  precision?: number;
  waiverType?: WaiverType;
  cashTipAmount?: number;
  clockInRecordId?: string;
  /** When the worker really punched: the rules of the clock-in go by this time. */
  originalClockTime?: number | string;
  clockInTimezone?: string;
  clockInLocationName?: string;
}

/** A scheduled shift. Minutes count from the start of the day; 1440 and more mean the next day. */
export interface Shift {
  shiftId: string;
  businessId: string;
  businessDisplayName?: string;
  role?: string | null;
  roleColor?: string;
  startMin?: number;
  endMin?: number;
  startDate?: number | string;
  endDate?: number | string;
  dayOfTheYear?: number;
  shiftStartDate?: number | string;
  shiftEndDate?: number | string;
  allowClockIn?: boolean;
  breaks?: ShiftBreak[];
  reason?: 'LateClockIn' | 'EarlyClockIn';
  shiftSegments?: { segments?: ShiftSegment[]; businessIds?: string[] };
  [field: string]: unknown;
}

export type BreakType = 'Meal' | 'Rest';

export interface ShiftBreak {
  type: BreakType;
  startMin: number;
  endMin: number;
}

/** A shift with more than one segment is split over locations or work roles. */
export interface ShiftSegment {
  businessId: string;
  workerRoleInstanceId: string;
  /** Minutes after the start of the shift. */
  offset: number;
}

export interface ClockInWorker {
  workerId: string;
  firstName?: string;
  profileUrl?: string;
  /** May clock in others, and so has a manager's rights at the time clock. */
  canClockInOther?: boolean;
  addTips?: boolean;
  /** The id of a location. */
  homeLocation?: string;
  mealWaived?: boolean;
  /** Milliseconds since 1970. */
  dateHired?: number;
  /** The names of the roles that the worker may take. */
  assignableWorkerRoles?: string[];
  permissions?: unknown;
}
