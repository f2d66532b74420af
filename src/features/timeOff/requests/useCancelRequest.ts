import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { useAppContext } from '../../../core/session/AppContext';
import { useSwitches } from '../../../core/switches/useSwitches';
import { usePutCancelTimeOffMutation } from '../api/timeOffApi';
import { type TimeOffRequest, TimeOffRequestStatus } from '../api/timeOffRecords';

/** Takes a request back, for as long as the worker may. `isRefreshing`: the list of requests is loading anew. */
export function useCancelRequest({ objectId, status }: TimeOffRequest, isRefreshing: boolean) {
  const { hasPermission } = useAppContext();
  const { isEnabled } = useSwitches();
  const [putCancel, { isLoading, isSuccess }] = usePutCancelTimeOffMutation();
  // The button is still there when a thumb in a glove taps it again.
  const cancel = useOneAtATime(async () => objectId && putCancel(objectId));
  const canCancel =
    status === TimeOffRequestStatus.PENDING ||
    (status === TimeOffRequestStatus.APPROVED &&
      hasPermission('manage.my.time.off') &&
      !isEnabled('TeamDisableCancelApprovedPto'));
  return {
    cancel: canCancel && objectId ? cancel : undefined,
    /** Stays on until the list has loaded anew, and tells what has become of the request. */
    isCancelling: isLoading || (isSuccess && isRefreshing),
  };
}
