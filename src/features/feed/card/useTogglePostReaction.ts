import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { useSaveInTurn } from '../../../core/store/useSaveInTurn';
import { sendPostCall } from '../api/sendPostCall';
import { setReaction } from '../state/postsSlice';

/**
 * Gives a function that likes a post, or ends the like. That shows at once; when the server refuses, it is taken back,
 * and a message says so.
 */
export function useTogglePostReaction() {
  const dispatch = useStoreDispatch();
  const saveInTurn = useSaveInTurn<boolean>();
  return async (id: string, hasReaction: boolean) => {
    const show = (reaction: boolean) => dispatch(setReaction({ id, reaction }));
    dispatch(setReaction({ id, reaction: !hasReaction, isOnItsWay: true }));
    const stored = await saveInTurn(`reaction to ${id}`, {
      from: hasReaction,
      to: !hasReaction,
      async send(isLiked, signal) {
        const args = { id, errorHandlingStrategy: ErrorHandlingStrategy.Toast };
        const call = sendPostCall(isLiked ? 'addPostReaction' : 'removePostReaction', args, signal);
        const { error } = await dispatch(call);
        if (error) throw error;
      },
      takeBack: show,
    });
    // The posts may have loaded anew meanwhile, without the change.
    if (stored !== undefined) show(stored);
  };
}
