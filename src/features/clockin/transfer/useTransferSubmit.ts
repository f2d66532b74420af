/*
 * Writes both halves of a transfer in a single call to the store, wrapped in `useCallState`. One
 * clock time serves both: 1000 gives an end at 1000 and a beginning at 1001, so the two never
 * share a time.
 */
import { useStoreSelector } from '../../../core/store/hooks';
import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { Position } from '../api/clockinCalls';
import { useCallState } from '../punch/useCallState';
import { useStorePunches } from '../punch/useStorePunches';
import type { PunchBase } from '../punch/useSubmitClockRecord';

/** Stores a transfer: the worker leaves one place or role, and joins the next a millisecond later. */
export function useTransferSubmit(leave: PunchBase, join: PunchBase) {
  const store = useStorePunches();
  const { waiverType } = useStoreSelector(({ mealWaiver }) => mealWaiver);
  return useCallState((clockTime: number, position?: Position) => {
    // The meal waiver goes with the shift that ends, and not with the one that begins.
    const left: ClockRecord = { clockType: 'ShiftEnd', clockTime, ...leave, ...position, waiverType };
    const joined: ClockRecord = { clockType: 'ShiftBegin', clockTime: clockTime + 1, ...join, ...position };
    return store([left, joined]);
  });
}
