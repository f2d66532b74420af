import type { OptionsObject, ProviderContext, SnackbarKey, SnackbarMessage } from 'notistack';

type Snackbar = [message: SnackbarMessage, options?: OptionsObject];

const hosts: ProviderContext[] = [];
const waiting: Snackbar[] = [];
const loaders = new Set<() => void>();

/** Shows a message at the top of the screen. It waits for the code that draws messages, which comes with the first one. */
export function showSnackbar(...snackbar: Snackbar) {
  const host = hosts.at(-1);
  if (host) return void host.enqueueSnackbar(...snackbar);
  waiting.push(snackbar);
  for (const load of loaders) load();
}

/** Takes a message away, or all of them. */
export const closeSnackbar = (key?: SnackbarKey) => {
  for (const host of hosts) host.closeSnackbar(key);
};

/** Calls back when a message waits, until the returned function is called. */
export function onWaitingSnackbar(load: () => void) {
  loaders.add(load);
  if (waiting.length) load();
  return () => void loaders.delete(load);
}

/** Ends the waiting: gives the latest message, if any, to somebody who can show its text. */
export const takeWaitingText = () => waiting.splice(0).at(-1)?.[0];

/** Takes over the messages, also those that wait, until the returned function is called. */
export function hostSnackbars(host: ProviderContext) {
  hosts.push(host);
  for (const snackbar of waiting.splice(0)) host.enqueueSnackbar(...snackbar);
  return () => void hosts.splice(hosts.indexOf(host), 1);
}
