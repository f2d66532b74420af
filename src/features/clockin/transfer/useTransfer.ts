import type { ClockRecord } from '../../timekeeping/shared/clockRecords';
import type { Position } from '../api/clockinCalls';
import type { PunchBase } from '../punch/usePunch';
import { useStorePunches } from '../punch/useStorePunches';

/** Stores a transfer: the worker leaves one place or role, and joins the next a millisecond later. */
export function useTransfer(leave: PunchBase, join: PunchBase) {
  const store = useStorePunches();
  return (position?: Position) => {
    const clockTime = Date.now();
    const left: ClockRecord = { clockType: 'ShiftEnd', clockTime, ...leave, ...position };
    const joined: ClockRecord = { clockType: 'ShiftBegin', clockTime: clockTime + 1, ...join, ...position };
    return store([left, joined]);
  };
}
