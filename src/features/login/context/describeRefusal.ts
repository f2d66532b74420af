import type { ApiErrorBody } from '../../../core/rest/apiRecords';
import type { AppCallError } from '../../../core/store/appBaseQuery';
import { describeFailure } from './describeFailure';

/** Why the server has refused something: in its own words if it sent any, else in the text of the key. */
export function describeRefusal(error: unknown, textKey?: string) {
  const answer = ((error as AppCallError).data ?? error) as Partial<ApiErrorBody>;
  return answer.translatedErrorMessage || answer.errorMessage || describeFailure(error, textKey);
}
