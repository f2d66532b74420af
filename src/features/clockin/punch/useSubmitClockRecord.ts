/*
 * Stores a single punch: it joins what the screen knew beforehand with what is settled at the
 * confirmation, and hands a list of one to the function from useStorePunches.
 */
import { useStoreSelector } from '../../../core/store/hooks';
import type { ClockRecord, ClockType } from '../../timekeeping/shared/clockRecords';
import type { Position } from '../api/clockinCalls';
import { useCallState } from './useCallState';
import { useStorePunches } from './useStorePunches';

/** What a screen knows of its punch before anybody confirms. */
export type PunchBase = Pick<
  ClockRecord,
  'clockInLocation' | 'workerId' | 'workerRole' | 'workerShiftId' | 'initiatorId'
>;

/** Stores one punch. */
export function useSubmitClockRecord(base: PunchBase) {
  const store = useStorePunches();
  const { waiverType } = useStoreSelector(({ mealWaiver }) => mealWaiver);
  // When storing fails, hasError turns true and submit rejects as well, so the caller has to catch
  // the error.
  return useCallState(
    (clockType: ClockType, clockTime: number, position?: Position, cashTipAmount?: number) =>
      store([{ clockType, clockTime, ...base, ...position, waiverType, cashTipAmount }]),
  );
}
