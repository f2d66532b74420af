import { appKeyValueStore2 } from '../storage/keyValueStores';
import { StorageKey } from '../vocabulary/StorageKey';
import { removeCookieOfSession, renewSessionCookie } from './sessionCookie';
import type { AppState } from './sessionRecords';

const isStored = (sessionId?: string) => appKeyValueStore2.get(StorageKey.AuthToken) === sessionId;

/** Where a session is kept, the one that took its place is kept from now on. */
export function renewStoredSession(sent: string, received: string) {
  renewSessionCookie(sent, received);
  if (isStored(sent)) appKeyValueStore2.set(StorageKey.AuthToken, received);
}

/** Leaves what belongs to whoever has signed in since. */
export function forgetStoredSession(state: AppState) {
  removeCookieOfSession(state);
  if (isStored(state.sessionId)) appKeyValueStore2.remove(StorageKey.AuthToken);
}
