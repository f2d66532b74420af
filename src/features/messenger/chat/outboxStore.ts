import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { type ConversationEntries, keepUnsent, restore } from './outboxEntries';

/**
 * Keeps on the phone what this person has sent and nobody has got, also when the app closes the page. Only one page at a
 * time looks after it, so that nothing goes twice: `takeOver` gets what earlier ones have left, once they are closed.
 */
export function openOutboxStore(userId: string, takeOver: (left: ConversationEntries[]) => void) {
  const key = `outbox:${userId}`;
  const life = new AbortController();
  let isOurs = false;

  function start() {
    if (life.signal.aborted) return;
    isOurs = true;
    takeOver(restore(appKeyValueStore.get<ConversationEntries[]>(key) ?? []));
    return new Promise((resolve) => life.signal.addEventListener('abort', resolve));
  }

  // Old web views know no locks. The app opens one messenger at a time.
  if (navigator.locks) navigator.locks.request(key, { signal: life.signal }, start).catch(() => undefined);
  else queueMicrotask(start);

  return {
    write(entries: ConversationEntries[]) {
      if (!isOurs) return;
      const unsent = keepUnsent(entries);
      if (unsent.length) appKeyValueStore.set(key, unsent);
      else appKeyValueStore.remove(key);
    },
    close() {
      isOurs = false;
      life.abort();
    },
  };
}
