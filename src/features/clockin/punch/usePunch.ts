import type { ClockRecord, ClockType } from '../../timekeeping/shared/clockRecords';
import type { Position } from '../api/clockinCalls';
import { useStorePunches } from './useStorePunches';

/** What a screen knows of its punch before anybody confirms. */
export type PunchBase = Pick<
  ClockRecord,
  'clockInLocation' | 'workerId' | 'workerRole' | 'workerShiftId' | 'initiatorId'
>;

interface PunchOptions {
  withAnswers?: boolean;
  cashTipAmount?: number;
}

/** Stores a punch of this moment, then what was answered on the way to it. Only the punch can fail. */
export function usePunch(clockType: ClockType, base: PunchBase) {
  const store = useStorePunches();
  return (position?: Position, { withAnswers, cashTipAmount }: PunchOptions = {}) =>
    store([{ clockType, clockTime: Date.now(), ...base, ...position, cashTipAmount }], { withAnswers });
}
