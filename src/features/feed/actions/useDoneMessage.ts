import { useSnackbar } from 'notistack';
import { useCallback } from 'react';

/** Says in passing that something has been done, out of the way of what somebody does next. */
export function useDoneMessage() {
  const { enqueueSnackbar } = useSnackbar();
  return useCallback(
    (message: string) =>
      enqueueSnackbar(message, { anchorOrigin: { vertical: 'bottom', horizontal: 'left' } }),
    [enqueueSnackbar],
  );
}
