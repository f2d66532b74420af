import { skipToken } from '@reduxjs/toolkit/query';
import { useCurrentProfile } from '../../../core/session/AppContext';
import { useFirstAnswer } from '../../../core/store/useFirstAnswer';
import { useSwitches } from '../../../core/switches/useSwitches';
import { joinBalances } from './joinBalances';
import { useGetAccruedLedgersQuery } from './timeOffApi';
import { describeLedgers } from './timeOffPaths';

/** What the signed-in worker has left of each kind of time off. */
export function useBalances() {
  const workerId = useCurrentProfile()?.workerId;
  const isCascading = useSwitches().isEnabled('EnableTimeOffGroupOP');
  const balances = useGetAccruedLedgersQuery(
    workerId ? { workerId, cascadingEnabled: isCascading } : skipToken,
  );
  const first = useFirstAnswer(describeLedgers(workerId ?? '', isCascading), joinBalances);
  return { ...balances, data: balances.data ?? first, isCascading, workerId };
}
