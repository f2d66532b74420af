/*
 * Opens one of three dialogs for a page, each loaded on demand, and tells the page whether one is
 * showing. All three go through `open`, which keeps `isOpen` in step and hands back the dialog's
 * answer.
 */
import { type ComponentType, useState } from 'react';
import type { TavrinProfile } from '../../../core/session/sessionRecords';
import type { DialogProps } from '../../../ui/dialogs/useOpenDialog';
import { useOwnDialog } from '../../../ui/dialogs/useOwnDialog';

const loadNameDialog = async () => (await import('./EditNameDialog')).EditNameDialog;
const loadEmailDialog = async () => (await import('./EditEmailDialog')).EditEmailDialog;
const loadLocationDialog = async () => (await import('./EditLocationDialog')).EditLocationDialog;

/** Lets the worker put the details right, one at a time. A new e-mail address has yet to be confirmed. */
export function useFieldDialogs(confirmEmail: (changed: TavrinProfile) => void) {
  const openDialog = useOwnDialog();
  const [isOpen, setIsOpen] = useState(false);

  async function open<Answer>(load: () => Promise<ComponentType<DialogProps<Answer>>>) {
    // Wraps the loader so that `isOpen` turns true once the dialog's code has arrived, not while
    // it is still being fetched.
    const loadAndNote = async () => {
      const Dialog = await load();
      setIsOpen(true);
      return Dialog;
    };
    const answer = await openDialog<object, Answer>(loadAndNote, {});
    setIsOpen(false);
    return answer;
  }
  return {
    isOpen,
    editName: () => open(loadNameDialog),
    editLocation: () => open(loadLocationDialog),
    async editEmail() {
      const changed = await open(loadEmailDialog);
      // A dialog closed without an answer leaves nothing to confirm.
      if (changed) confirmEmail(changed);
    },
  };
}
