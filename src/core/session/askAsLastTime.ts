import type { Session } from './createSession';
import { keepForSignIn, readOfSignIn } from './signInStore';

/**
 * Sends early calls whose paths depend on something that is still loading: `search` finds it, and `describe` gives the
 * paths. Mostly it is the same as at the last opening, so the calls go out at once with what is stored below `key`, and
 * once more when it has changed.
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
