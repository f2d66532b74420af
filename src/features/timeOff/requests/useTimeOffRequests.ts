import { skipToken } from '@reduxjs/toolkit/query';
import { useFirstAnswer } from '../../../core/store/useFirstAnswer';
import { useSwitches } from '../../../core/switches/useSwitches';
import { readRequests } from '../api/readRequests';
import { useGetTimeOffRequestsQuery } from '../api/timeOffApi';
import { describeRequests } from '../api/timeOffPaths';
import { CashOutRequestType } from '../api/timeOffRecords';
import { useBalances } from '../api/useBalances';

/** The worker's requests, and what can be asked for besides time off. */
export function useTimeOffRequests() {
  const balances = useBalances();
  const requests = useGetTimeOffRequestsQuery(balances.workerId ?? skipToken);
  const first = useFirstAnswer(describeRequests(balances.workerId ?? ''), readRequests);
  const offersCashOut = useSwitches().isEnabled('EnableTimeOffCashOutTA');
  return {
    /** Absent until the balances are there, too. */
    requests: balances.data && (requests.data ?? first),
    isRefreshing: requests.isFetching,
    hasFailed: balances.isError || requests.isError,
    reload: () => Promise.all([balances.refetch(), requests.refetch()]),
    offersCashOut,
    canCashOut:
      offersCashOut &&
      balances.data?.some(({ cashOutRequestTypes }) =>
        cashOutRequestTypes.includes(CashOutRequestType.STAND_ALONE),
      ),
  };
}
