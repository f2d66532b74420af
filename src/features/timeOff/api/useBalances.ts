import { skipToken } from '@reduxjs/toolkit/query';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useSwitches } from '../../../core/switches/useSwitches';
import { useGetAccruedLedgersQuery } from './timeOffApi';

/** What the signed-in worker has left of each kind of time off. */
export function useBalances() {
  const workerId = useCurrentProfile()?.workerId;
  const isCascading = useSwitches().isEnabled('EnableTimeOffGroupOP');
  const balances = useGetAccruedLedgersQuery(
    workerId ? { workerId, cascadingEnabled: isCascading } : skipToken,
  );
  return { ...balances, isCascading, workerId };
}
