import { useRef } from 'react';
import { ErrorHandlingStrategy } from '../../../core/store/errorHandling';
import { useStoreDispatch } from '../../../core/store/hooks';
import { postsApi } from '../api/postsApi';

const { addPostReaction, removePostReaction } = postsApi.endpoints;

/**
 * Gives a function that likes a post, or ends the like. When the server refuses, a message says so.
 */
export function useTogglePostReaction() {
  const dispatch = useStoreDispatch();
  const isRunning = useRef(false);
  return async (id: string, hasReaction: boolean) => {
    // One at a time: of two calls on their way the server might take the later one first.
    if (isRunning.current) return;
    isRunning.current = true;
    const { initiate } = hasReaction ? removePostReaction : addPostReaction;
    await dispatch(initiate({ id, errorHandlingStrategy: ErrorHandlingStrategy.Toast }, { track: false }));
    isRunning.current = false;
  };
}
