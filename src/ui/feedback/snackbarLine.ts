import type { OptionsObject, ProviderContext, SnackbarKey, SnackbarMessage } from 'notistack';

export const MOST_SNACKBARS = 5;

interface Shown {
  message: SnackbarMessage;
  /** Whether the message fades away. The same one shows again then: people must see that it is new. */
  isLeaving: boolean;
}

export type SnackbarLine = ReturnType<typeof lineUpSnackbars>;

/** Shows each message once at a time, and five at most: the next one waits until one of them has gone. */
export function lineUpSnackbars({ enqueueSnackbar, closeSnackbar }: ProviderContext) {
  const shown = new Map<SnackbarKey, Shown>();
  const next: [SnackbarMessage, OptionsObject?][] = [];

  function show(message: SnackbarMessage, options?: OptionsObject) {
    const isDouble =
      next.some(([other]) => other === message) ||
      [...shown.values()].some((one) => one.message === message && !one.isLeaving);
    if (isDouble) return;
    if (shown.size >= MOST_SNACKBARS) return void next.push([message, options]);
    const one = { message, isLeaving: false };
    const key = enqueueSnackbar(message, {
      ...options,
      onClose: () => {
        one.isLeaving = true;
      },
      onExited: () => {
        shown.delete(key);
        const [following] = next.splice(0, 1);
        if (following) show(...following);
      },
    });
    shown.set(key, one);
  }

  /** Without a key, all go, also those that wait. */
  function close(key?: SnackbarKey) {
    if (key !== undefined) return closeSnackbar(key);
    next.length = 0;
    for (const each of shown.keys()) closeSnackbar(each);
  }

  return { show, close };
}
