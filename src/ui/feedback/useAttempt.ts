import { useOneAtATime } from '../../core/platform/useOneAtATime';
import { closeSnackbar } from './showSnackbar';

/**
 * Gives a function that runs `task` for a tap, once at a time. Messages that are still on the screen go first: the
 * failure of the last try must not stand beside the success of this one.
 */
export const useAttempt = <Args extends unknown[], Result>(task: (...args: Args) => Promise<Result>) =>
  useOneAtATime((...args: Args) => {
    closeSnackbar();
    return task(...args);
  });
