import { skipToken } from '@reduxjs/toolkit/query';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { usePostAccruedLedgerCheckQuery } from '../api/timeOffApi';
import type { TimeOffRequestPayload } from '../api/timeOffRecords';

/** Asks the server at once whether a request would do, for as long as there is one. */
export function useDraftCheck(draft?: TimeOffRequestPayload, workerId?: string) {
  const { error, isFetching } = usePostAccruedLedgerCheckQuery(
    draft && workerId ? { timeOffRequestPayload: draft, workerId } : skipToken,
  );
  return {
    isChecking: isFetching,
    /** A check that fails without a word has refused nothing: whoever sends the request will learn more. */
    refusal: (error as AppCallError | undefined)?.data?.errorMessage,
  };
}
