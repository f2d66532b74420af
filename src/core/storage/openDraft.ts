import { appKeyValueStore2 } from './keyValueStores';
import { openPersonStore } from './openPersonStore';

/** Where a person has what they have typed under this name and not sent. It ends with the web view. */
export function openDraft(name: string, memberId?: string) {
  const store = openPersonStore(memberId, appKeyValueStore2);
  const key = `draft:${name}`;
  return {
    read: () => store.get<unknown>(key),
    write: (value?: unknown) => (value === undefined ? store.remove(key) : store.set(key, value)),
  };
}
