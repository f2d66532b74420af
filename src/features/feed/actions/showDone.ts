import { showSnackbar } from '../../../ui/feedback/showSnackbar';

/** Says in passing that something has been done, out of the way of what somebody does next. */
export const showDone = (message: string) =>
  showSnackbar(message, { anchorOrigin: { vertical: 'bottom', horizontal: 'left' } });
