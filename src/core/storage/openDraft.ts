import { appKeyValueStore2 } from './keyValueStores';
import { openPersonStore } from './openPersonStore';

/** Keeps what a person has typed and not sent, under the name of its form, until the web view closes. */
export function openDraft(name: string, memberId?: string) {
  const store = openPersonStore(memberId, appKeyValueStore2);
  const key = `draft:${name}`;
  // Earlier releases keep it here: a page that loads anew with the next one finds what was typed before.
  const earlierKey = `draft:${memberId}:${name}`;
  return {
    read: () => store.get<unknown>(key) ?? appKeyValueStore2.get<unknown>(earlierKey),
    write(value?: unknown) {
      appKeyValueStore2.remove(earlierKey);
      if (value === undefined) store.remove(key);
      else store.set(key, value);
    },
  };
}
