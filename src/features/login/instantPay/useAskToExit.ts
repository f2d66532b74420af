import { useOwnDialog } from '../../../ui/dialogs/useOwnDialog';

const loadExitDialog = async () => (await import('./RereruzIdaExitDialog')).RereruzIdaExitDialog;

/** Asks somebody who declines instant pay whether they are sure. */
export function useAskToExit() {
  const openDialog = useOwnDialog();
  return () => openDialog(loadExitDialog, {});
}
