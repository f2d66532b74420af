import { appKeyValueStore } from '../storage/keyValueStores';
import { nameSignIn } from './keptRenewals';

interface OwnValue {
  /** The sign-in that it belongs to, as `nameSignIn` calls it. */
  signIn: string;
  value: unknown;
}

/**
 * What an earlier screen of the same sign-in has kept. It is there before the server has said who is signed in. Once
 * that is known, `openPersonStore` keeps things for longer.
 */
export function readOfSignIn<Value>(key: string, sessionId?: string) {
  const stored = appKeyValueStore.get<Partial<OwnValue>>(key);
  return stored?.signIn === nameSignIn(sessionId) ? (stored.value as Value | undefined) : undefined;
}

/** Forgets the value, unless another sign-in has kept its own since, in another web view. */
export function forgetOfSignIn(key: string, sessionId?: string) {
  if (readOfSignIn(key, sessionId) !== undefined) appKeyValueStore.remove(key);
}

/** Keeps a value for later screens of the same sign-in, in place of another sign-in's. */
export const keepForSignIn = (key: string, value: unknown, sessionId?: string) =>
  appKeyValueStore.set(key, { signIn: nameSignIn(sessionId), value } satisfies OwnValue);
