import { useCallback } from 'react';
import { showSnackbar } from '../../../ui/feedback/showSnackbar';

/** Says in passing that something has been done, out of the way of what somebody does next. */
export function useDoneMessage() {
  return useCallback(
    (message: string) => showSnackbar(message, { anchorOrigin: { vertical: 'bottom', horizontal: 'left' } }),
    [],
  );
}
