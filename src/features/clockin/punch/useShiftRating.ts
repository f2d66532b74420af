import { useAppContext } from '../../../core/session/AppContext';
import { postRating, type RatingCause } from '../api/clockinCalls';
import { useCallState } from './useCallState';

/** Sends what the worker thinks of the shift that ended with a punch. Without the punch it sends nothing. */
export function useShiftRating(workerId?: string, clockInRecordId?: string) {
  const { quietApi } = useAppContext();
  return useCallState(async (good: boolean, cause?: RatingCause) => {
    if (workerId && clockInRecordId) await postRating(quietApi, { workerId, clockInRecordId, good, cause });
  });
}
