import type { AppCallError } from '../store/appBaseQuery';
import type { ApiErrorBody } from './apiRecords';

/** Why the server has refused a call, of a client or of the store, in its own words: if it sent any. */
export function readReason(error: unknown) {
  const answer = ((error as AppCallError).data ?? error) as Partial<ApiErrorBody>;
  return answer.translatedErrorMessage || answer.errorMessage;
}
