import { skipToken } from '@reduxjs/toolkit/query';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { usePostAccruedLedgerCheckQuery } from '../api/timeOffApi';
import type { TimeOffRequestPayload } from '../api/timeOffRecords';

/** Asks the server whether it would take a request that somebody is still writing. Without a draft it asks nothing. */
export function useDraftCheck(draft?: TimeOffRequestPayload, workerId?: string) {
  const { error, isFetching } = usePostAccruedLedgerCheckQuery(
    draft && workerId ? { timeOffRequestPayload: draft, workerId } : skipToken,
  );
  return {
    isChecking: isFetching,
    /** A check that failed without a message has refused nothing: sending the request will tell. */
    refusal: (error as AppCallError | undefined)?.data?.errorMessage,
  };
}
