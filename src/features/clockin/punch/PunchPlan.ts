import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { Position } from '../api/clockinCalls';
import type { useClockStore } from '../clocks/useClockStore';
import type { ClockInRoute, ClockInRouteState } from '../confirmation/ClockInRoute';

/** The worker's day, as `useClockStore` gives it. */
export type Clocks = Omit<ReturnType<typeof useClockStore>, 'reload'>;

/** What a screen knows of a punch. `usePunchFlow` adds whose it is, and when they have confirmed it. */
export type PunchBase = Pick<ClockRecord, 'clockType' | 'clockInLocation' | 'workerRole' | 'workerShiftId'>;

/** What a worker is about to confirm: where they punch, as what, and in which shift if it has been planned. */
export interface PunchPlan extends Pick<ClockInRouteState, 'businessId' | 'workRoleName' | 'shift'> {
  /** Gives the punches, which go out together: a transfer is two. */
  build: (clocks: Clocks) => [PunchBase, ...PunchBase[]];
  /** Tells whether the worker is near enough. Absent where the location doesn't want to know. */
  checkPosition?: (position: Position) => Promise<{ valid: boolean }>;
  /** Finds the screens that ask something first, in their order. */
  findQuestions: (clocks: Clocks) => Promise<ClockInRoute[]>;
  /** Says which tips count when the worker has corrected them too late. Absent where nobody asks for tips. */
  tellTips?: (amount: number) => void;
  /** The screen that follows. Without one the flow ends. */
  summary?: ClockInRoute;
}
