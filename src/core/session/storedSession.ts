import { appKeyValueStore2 } from '../storage/keyValueStores';
import { StorageKey } from '../vocabulary/StorageKey';
import { removeCookieOfSession, renewSessionCookie } from './sessionCookie';
import type { AppState } from './sessionRecords';

const isStored = (sessionId?: string) => appKeyValueStore2.get(StorageKey.AuthToken) === sessionId;

/** Replaces a renewed session in the cookie and the storage, where they hold it. */
export function renewStoredSession(sent: string, received: string) {
  renewSessionCookie(sent, received);
  if (isStored(sent)) appKeyValueStore2.set(StorageKey.AuthToken, received);
}

/** Removes the session from the cookie and the storage, unless somebody else has signed in since. */
export function forgetStoredSession(state: AppState) {
  removeCookieOfSession(state);
  if (isStored(state.sessionId)) appKeyValueStore2.remove(StorageKey.AuthToken);
}
