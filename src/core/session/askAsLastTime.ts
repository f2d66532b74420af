import { appKeyValueStore } from '../storage/keyValueStores';
import type { Session } from './createSession';

/**
 * Asks early for what depends on something that is still on its way. Mostly that is the same as at the last opening, which
 * is stored below `key`: then nobody waits for two calls in a row. Where it has changed, this asks again.
 */
export async function askAsLastTime<Known>(
  { askEarly }: Session,
  key: string,
  search: Promise<Known | undefined>,
  describe: (known: Known) => string[],
  headers?: Record<string, string>,
) {
  const ask = (paths: string[]) => Promise.all(paths.map((path) => askEarly(path, headers)));
  const last = appKeyValueStore.get<Known>(key);
  const guess = last ? describe(last) : [];
  const guessed = ask(guess);
  const known = await search;
  if (!known) return;
  appKeyValueStore.set(key, known);
  const paths = describe(known);
  await (paths.join() === guess.join() ? guessed : ask(paths));
}
