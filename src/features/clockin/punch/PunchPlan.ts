import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { Position } from '../api/clockinCalls';
import type { useClockStore } from '../clocks/useClockStore';
import type { ClockInRoute, ClockInRouteState } from '../confirmation/ClockInRoute';

/** What the server has told of the worker, and where that puts them. */
export type Clocks = Omit<ReturnType<typeof useClockStore>, 'reload'>;

/** What a screen knows of a punch. Whose it is and when they have confirmed it comes later. */
export type PunchBase = Pick<ClockRecord, 'clockType' | 'clockInLocation' | 'workerRole' | 'workerShiftId'>;

/** What a worker is about to confirm: where they punch, as what, and in which shift if it has been planned. */
export interface PunchPlan extends Pick<ClockInRouteState, 'businessId' | 'workRoleName' | 'shift'> {
  /** Gives the punches, which go out together. */
  build: (clocks: Clocks) => [PunchBase, ...PunchBase[]];
  /** Tells whether the worker is near enough, where the location wants to know. */
  checkPosition?: (position: Position) => Promise<{ valid: boolean }>;
  /** Finds the screens that ask something first, in their order. */
  findQuestions: (clocks: Clocks) => Promise<ClockInRoute[]>;
  /** Given where the worker is asked for their tips. Says which ones count, when those that they have entered come too late. */
  tellTips?: (amount: number) => void;
  /** The screen that follows. Without one the flow ends. */
  summary?: ClockInRoute;
}
