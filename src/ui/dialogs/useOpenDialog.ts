import { type ComponentType, createContext, use } from 'react';

export interface DialogProps<Answer> {
  isOpen: boolean;
  /** Without an answer, the person has only closed the dialog. */
  close: (answer?: Answer) => void;
}

export type OpenDialog = <Props extends object, Answer>(
  load: () => Promise<ComponentType<Props & DialogProps<Answer>>>,
  props: Props,
  signal?: AbortSignal,
) => Promise<Answer | undefined>;

export const DialogsContext = createContext<OpenDialog>(() =>
  Promise.reject(new Error('There is no <Dialogs> around this')),
);

/**
 * Gives `openDialog`: it loads a dialog, shows it, and resolves with what the person answers. The dialog has the
 * screen's store, theme and texts. When its code can't be fetched, or takes too long, a message says so, and the answer
 * is the same as that of a closed dialog. It outlives the component that opens it, unless the signal ends it: see
 * `useOwnDialog`.
 */
export const useOpenDialog = () => use(DialogsContext);
