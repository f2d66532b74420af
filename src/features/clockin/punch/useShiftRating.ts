import { useAppContext } from '../../../core/session/AppContext';
import { postRating, type RatingCause } from '../api/clockinCalls';
import { useSubmit } from './useSubmit';

/** Sends what the worker thinks of the shift that ended with a punch. Without the punch it sends nothing. */
export function useShiftRating(workerId?: string, clockInRecordId?: string) {
  const { quietApi } = useAppContext();
  return useSubmit(async (good: boolean, cause?: RatingCause) => {
    if (workerId && clockInRecordId) await postRating(quietApi, { workerId, clockInRecordId, good, cause });
  });
}
