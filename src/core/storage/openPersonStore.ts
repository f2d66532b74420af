import { appKeyValueStore, type KeyValueStore } from './keyValueStores';

/**
 * Keeps what belongs to one person at one employer: `openPersonStore(workerId).set('draft', text)`. Many phones are shared:
 * nobody finds what somebody else has left, and it is still there when its owner comes back. `ownerId` is the profile's
 * `memberId` or `workerId`, and always the same one for a key. While it isn't known, nothing is kept or found.
 */
export function openPersonStore(ownerId?: string, store = appKeyValueStore): KeyValueStore {
  const start = `person:${ownerId}:`;
  return {
    get<Value>(key: string) {
      return ownerId ? store.get<Value>(start + key) : undefined;
    },
    set(key, value) {
      if (ownerId) store.set(start + key, value);
    },
    remove: (key) => store.remove(start + key),
    listKeys: (keyStart) => store.listKeys(start + keyStart).map((key) => key.slice(start.length)),
  };
}
