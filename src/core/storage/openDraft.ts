import { appKeyValueStore2 } from './keyValueStores';
import { openPersonStore } from './openPersonStore';

/** Keeps what a person has typed and not sent, under the name of its form, until the web view closes. */
export function openDraft(name: string, memberId?: string) {
  const store = openPersonStore(memberId, appKeyValueStore2);
  const key = `draft:${name}`;
  return {
    read: () => store.get<unknown>(key),
    write: (value?: unknown) => (value === undefined ? store.remove(key) : store.set(key, value)),
  };
}
