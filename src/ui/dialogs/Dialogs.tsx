/*
 * Keeps a list of opened dialogs and gives the screens below it a function to add one. Opening
 * loads the component, puts an entry in the list and returns a promise, which the dialog's `close`
 * settles with its answer.
 */
import { type ComponentType, type ReactNode, useCallback, useState } from 'react';
import { failAfter } from '../../core/platform/failAfter';
import { TIMEOUT_MS } from '../../core/rest/apiBase';
import { nameLoadFailure } from '../../core/session/appErrors';
import { i18n } from '../../i18n/i18n';
import { type LoadPart, loadPart, takePart } from '../../loading/arrivedParts';
import { showSnackbar } from '../feedback/showSnackbar';
import { type DialogProps, DialogsContext, type OpenDialog } from './useOpenDialog';

interface OpenedDialog extends DialogProps<unknown> {
  id: number;
  Dialog: ComponentType<DialogProps<unknown>>;
  props: object;
}

const FADE_MS = 300;
/**
 * Counts for all instances together, so an id is never used twice on the page.
 */
let lastId = 0;

/**
 * Holds the dialogs that `useOpenDialog` opens. Each screen has its own `Dialogs`: a screen that leaves the page takes
 * no dialog of another one along.
 */
export function Dialogs({ children }: { children: ReactNode }) {
  const [dialogs, setDialogs] = useState<OpenedDialog[]>([]);

  const show = useCallback(
    (dialog: Pick<OpenedDialog, 'Dialog' | 'props'>, signal?: AbortSignal) =>
      new Promise<unknown>((resolve) => {
        const id = ++lastId;
        function close(answer?: unknown) {
          // Only the first answer counts, as a promise settles once.
          resolve(answer);
          setDialogs((all) => all.map((one) => (one.id === id ? { ...one, isOpen: false } : one)));
          // The entry stays for 300 ms with `isOpen` false, or the dialog would vanish without
          // fading.
          setTimeout(() => setDialogs((all) => all.filter((one) => one.id !== id)), FADE_MS);
        }
        signal?.addEventListener('abort', () => close());
        setDialogs((all) => [...all, { ...dialog, id, isOpen: true, close }]);
      }),
    [],
  );

  const openDialog = useCallback(
    async (load: LoadPart<OpenedDialog['Dialog']>, props: object, signal?: AbortSignal) => {
      // A part that is already there opens without a wait. A failure or timeout becomes
      // `undefined` and leads to the message below.
      const Dialog = takePart(load) ?? (await failAfter(TIMEOUT_MS, loadPart(load)).catch(() => undefined));
      // An abort during loading has to be caught here, since a listener added later would not hear
      // it.
      if (signal?.aborted) return undefined;
      if (Dialog) return show({ Dialog, props }, signal);
      showSnackbar(i18n.t(nameLoadFailure()), { variant: 'error' });
      return undefined;
    },
    [show],
  );

  return (
    <DialogsContext value={openDialog as OpenDialog}>
      {children}
      {dialogs.map(({ id, Dialog, props, isOpen, close }) => (
        <Dialog key={id} {...props} isOpen={isOpen} close={close} />
      ))}
    </DialogsContext>
  );
}
