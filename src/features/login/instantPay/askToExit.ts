import { openDialog } from '../../../ui/dialogs/openDialog';

/** Whether somebody who declines instant pay is sure. */
export const askToExit = () =>
  openDialog(async () => (await import('./RereruzIdaExitDialog')).RereruzIdaExitDialog, {});
