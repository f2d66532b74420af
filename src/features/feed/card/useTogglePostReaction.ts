import { useRef } from 'react';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { postsApi } from '../api/postsApi';
import { setReaction } from '../state/postsSlice';

const { addPostReaction, removePostReaction } = postsApi.endpoints;

/**
 * Gives a function that likes a post, or ends the like. The change shows at once; when the server refuses, it is
 * taken back with a message.
 */
export function useTogglePostReaction() {
  const dispatch = useStoreDispatch();
  const isRunning = useRef(false);
  return async (id: string, hasReaction: boolean) => {
    // One at a time: of two calls on their way the server might take the later one first.
    if (isRunning.current) return;
    isRunning.current = true;
    dispatch(setReaction({ id, reaction: !hasReaction }));
    const { initiate } = hasReaction ? removePostReaction : addPostReaction;
    const { error } = await dispatch(
      initiate({ id, errorHandlingStrategy: ErrorHandlingStrategy.Toast }, { track: false }),
    );
    if (error) dispatch(setReaction({ id, reaction: hasReaction }));
    isRunning.current = false;
  };
}
