import { useOneAtATime } from '../../../core/platform/useOneAtATime';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { sendPostCall } from '../api/sendPostCall';
import { setReaction } from '../state/postsSlice';

/**
 * Gives a function that likes a post, or ends the like. That shows at once; when the server refuses, it is taken back, and a
 * message says so.
 */
export function useTogglePostReaction() {
  const dispatch = useStoreDispatch();
  // Of two calls on their way the server might take the later one first.
  return useOneAtATime(async (id: string, hasReaction: boolean) => {
    dispatch(setReaction({ id, reaction: !hasReaction }));
    const args = { id, errorHandlingStrategy: ErrorHandlingStrategy.Toast };
    const { error } = await dispatch(
      sendPostCall(hasReaction ? 'removePostReaction' : 'addPostReaction', args),
    );
    // Also when it was taken: a list that the server wrote meanwhile may not know of it.
    dispatch(setReaction({ id, reaction: error ? hasReaction : !hasReaction }));
  });
}
