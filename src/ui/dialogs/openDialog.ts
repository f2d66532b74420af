import NiceModal, { useModal } from '@ebay/nice-modal-react';
import { type ComponentType, createElement, type FC, useCallback, useEffect, useEffectEvent } from 'react';
import { loadPart, takePart } from '../../core/platform/arrivedParts';
import { failAfter } from '../../core/platform/failAfter';
import { TIMEOUT_MS } from '../../core/rest/apiBase';
import { nameLoadFailure } from '../../core/session/appErrors';
import { i18n } from '../../i18n/i18n';
import { showSnackbar } from '../feedback/showSnackbar';

export interface DialogProps<Answer> {
  isOpen: boolean;
  /** Without an answer, the person has only closed the dialog. */
  close: (answer?: Answer) => void;
}

/**
 * Loads a dialog, shows it, and resolves with what the person answers. It has the screen's store, theme and texts.
 * When its code can't be fetched, or takes too long, a message says so, and the answer is the same as that of a closed dialog.
 * It outlives the component that opens it, unless the signal ends it: see `useOwnDialog`.
 */
export async function openDialog<Props extends object, Answer>(
  load: () => Promise<ComponentType<Props & DialogProps<Answer>>>,
  props: Props,
  signal?: AbortSignal,
) {
  const Dialog = (takePart(load) ?? (await failAfter(TIMEOUT_MS, loadPart(load)).catch(() => undefined))) as
    | ComponentType<object>
    | undefined;
  if (signal?.aborted) return undefined;
  if (!Dialog) {
    showSnackbar(i18n.t(nameLoadFailure()), { variant: 'error' });
    return undefined;
  }
  // Made anew each time: the library tells open dialogs apart by their component.
  const hosted = NiceModal.create(DialogHost) as FC<HostProps>;
  return NiceModal.show<Answer | undefined, HostProps, HostProps>(hosted, { Dialog, props, signal });
}

interface HostProps extends Record<string, unknown> {
  Dialog: ComponentType<object>;
  props: object;
  signal?: AbortSignal;
}

const FADE_MS = 300;

function DialogHost({ Dialog, props, signal }: HostProps) {
  const { visible: isOpen, resolve, hide, remove } = useModal();
  const close = useCallback(
    (answer?: unknown) => {
      resolve(answer);
      hide();
      setTimeout(remove, FADE_MS);
    },
    [resolve, hide, remove],
  );
  const end = useEffectEvent(() => close());
  useEffect(() => {
    const listener = () => end();
    signal?.addEventListener('abort', listener);
    return () => signal?.removeEventListener('abort', listener);
  }, [signal]);
  return createElement(Dialog, { ...props, isOpen, close } as object);
}
