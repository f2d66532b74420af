import type { OptionsObject, SnackbarKey, SnackbarMessage } from 'notistack';
import type { SnackbarLine } from './snackbarLine';

type Snackbar = [message: SnackbarMessage, options?: OptionsObject];

const lines: SnackbarLine[] = [];
const waiting: Snackbar[] = [];
const loaders = new Set<() => void>();

/**
 * Shows a message at the top of the screen. It waits for the code that draws messages, which comes with the first one.
 */
export function showSnackbar(...snackbar: Snackbar) {
  const line = lines.at(-1);
  if (line) return line.show(...snackbar);
  waiting.push(snackbar);
  for (const load of loaders) load();
}

/** Takes a message away, or all of them. */
export const closeSnackbar = (key?: SnackbarKey) => {
  for (const line of lines) line.close(key);
};

/** Calls back when a message waits, until the returned function is called. */
export function onWaitingSnackbar(load: () => void) {
  loaders.add(load);
  if (waiting.length) load();
  return () => void loaders.delete(load);
}

/** Gives the latest message that waits, if any, to somebody who can only show its text. None waits any longer. */
export const takeWaitingText = () => waiting.splice(0).at(-1)?.[0];

/** Has `line` show all messages, also those that wait, until the returned function is called. */
export function hostSnackbars(line: SnackbarLine) {
  lines.push(line);
  for (const snackbar of waiting.splice(0)) line.show(...snackbar);
  return () => void lines.splice(lines.indexOf(line), 1);
}
