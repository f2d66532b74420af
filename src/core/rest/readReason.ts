import type { AppCallError } from '../store/appBaseQuery';
import type { ApiErrorBody } from './apiRecords';

/** The server's own words for why it has refused a call, of the REST client or of the store. It may have sent none. */
export function readReason(error: unknown) {
  const answer = ((error as AppCallError).data ?? error) as Partial<ApiErrorBody>;
  return answer.translatedErrorMessage || answer.errorMessage;
}
