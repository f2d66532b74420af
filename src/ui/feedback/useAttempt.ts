import { useOneAtATime } from '../../core/platform/useOneAtATime';
import { closeSnackbar } from './showSnackbar';

/**
 * What a tap sets going, once at a time. The messages that are still on the screen go when it starts: what the last try
 * has said is no answer to this one, and must not stand beside its success.
 */
export const useAttempt = <Args extends unknown[], Result>(task: (...args: Args) => Promise<Result>) =>
  useOneAtATime((...args: Args) => {
    closeSnackbar();
    return task(...args);
  });
