import { skipToken } from '@reduxjs/toolkit/query';
import { useFirstAnswer } from '../../../core/store/useFirstAnswer';
import { useSwitches } from '../../../core/switches/useSwitches';
import { joinBalances } from '../api/joinBalances';
import { readRequests } from '../api/readRequests';
import { useGetTimeOffRequestsQuery } from '../api/timeOffApi';
import { describeLedgers, describeRequests } from '../api/timeOffPaths';
import { CashOutRequestType } from '../api/timeOffRecords';
import { useBalances } from '../api/useBalances';

/** The worker's requests, and what can be asked for besides time off. */
export function useTimeOffRequests() {
  const balances = useBalances();
  const { workerId = '' } = balances;
  const requests = useGetTimeOffRequestsQuery(workerId || skipToken);
  // The early answer has plain balances, also where they come in groups. They say enough until those are there.
  const firstBalances = useFirstAnswer(describeLedgers(workerId), joinBalances);
  const firstRequests = useFirstAnswer(describeRequests(workerId), readRequests);
  const ledgers = balances.data ?? firstBalances;
  const offersCashOut = useSwitches().isEnabled('EnableTimeOffCashOutTA');
  return {
    /** Absent until the balances are there, too. */
    requests: ledgers && (requests.data ?? firstRequests),
    isRefreshing: requests.isFetching,
    hasFailed: balances.isError || requests.isError,
    reload: () =>
      Promise.all([balances, requests].map(({ isUninitialized, refetch }) => isUninitialized || refetch())),
    offersCashOut,
    canCashOut:
      offersCashOut &&
      ledgers?.some(({ cashOutRequestTypes }) =>
        cashOutRequestTypes.includes(CashOutRequestType.STAND_ALONE),
      ),
  };
}
