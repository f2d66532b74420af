import { appKeyValueStore } from '../storage/keyValueStores';
import { nameSignIn } from './keptRenewals';

interface OwnValue {
  /** Whose it is. */
  signIn: string;
  value: unknown;
}

/**
 * What an earlier screen of the same sign-in has kept. For what a screen needs before it is known who the session belongs to:
 * once that is known, `openPersonStore` keeps things for longer.
 */
export function readOfSignIn<Value>(key: string, sessionId?: string) {
  const stored = appKeyValueStore.get<Partial<OwnValue>>(key);
  return stored?.signIn === nameSignIn(sessionId) ? (stored.value as Value | undefined) : undefined;
}

/** Leaves what another sign-in has kept since, in another web view. */
export function forgetOfSignIn(key: string, sessionId?: string) {
  if (readOfSignIn(key, sessionId) !== undefined) appKeyValueStore.remove(key);
}

/** Takes the place of what another sign-in has kept. */
export const keepForSignIn = (key: string, value: unknown, sessionId?: string) =>
  appKeyValueStore.set(key, { signIn: nameSignIn(sessionId), value } satisfies OwnValue);
