import type { Session } from './createSession';
import { keepForSignIn, readOfSignIn } from './signInStore';

/**
 * Asks early for what depends on something that is still on its way. Mostly that is the same as at the last opening, which
 * is stored below `key`: then nobody waits for two calls in a row. Where it has changed, this asks again.
 */
export async function askAsLastTime<Known>(
  { askEarly, getState }: Session,
  key: string,
  search: Promise<Known | undefined>,
  describe: (known: Known) => string[],
  headers?: Record<string, string>,
) {
  const { sessionId } = getState();
  const ask = (paths: string[]) => Promise.all(paths.map((path) => askEarly(path, headers)));
  const last = readOfSignIn<Known>(key, sessionId);
  const guess = last ? describe(last) : [];
  const guessed = ask(guess);
  const known = await search;
  if (!known) return;
  keepForSignIn(key, known, sessionId);
  const paths = describe(known);
  await (paths.join() === guess.join() ? guessed : ask(paths));
}
