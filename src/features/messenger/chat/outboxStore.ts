import { generateRequestId } from '../../../core/rest/generateRequestId';
import { appKeyValueStore } from '../../../core/storage/keyValueStores';
import { type ConversationEntries, keepUnsent } from './outboxEntries';

/**
 * Keeps on the phone what this person has sent and nobody has got, also when the app closes the page. `takeOver` gets
 * what each earlier page has left, once that is closed: so nothing goes twice.
 */
export function openOutboxStore(userId: string, takeOver: (left: ConversationEntries[]) => void) {
  const ownerKey = `outbox:${userId}:`;
  const key = ownerKey + generateRequestId();
  const life = new AbortController();
  const { signal } = life;

  /** The lock ends with the page. Old web views know no locks: there, the app opens one messenger at a time. */
  const holdLock = (name: string, run: () => unknown) =>
    navigator.locks
      ? navigator.locks.request(name, { signal }, async () => run()).catch(() => undefined)
      : queueMicrotask(run);

  function takeOverFrom(earlierKey: string) {
    if (signal.aborted) return;
    const left = appKeyValueStore.get<ConversationEntries[]>(earlierKey);
    appKeyValueStore.remove(earlierKey);
    // Another page may have been faster.
    if (left) takeOver(left);
  }

  holdLock(key, () => {
    // A request that is aborted in its first moments may be granted all the same: its event has come and gone by then.
    if (!signal.aborted) return new Promise((resolve) => signal.addEventListener('abort', resolve));
  });
  for (const earlierKey of appKeyValueStore.listKeys(ownerKey)) {
    holdLock(earlierKey, () => takeOverFrom(earlierKey));
  }

  return {
    write(entries: ConversationEntries[]) {
      if (signal.aborted) return;
      const unsent = keepUnsent(entries);
      // Removed first: on a full phone, `set` fails and would leave old messages, which a later page would send again.
      appKeyValueStore.remove(key);
      if (unsent.length) appKeyValueStore.set(key, unsent);
    },
    close: () => life.abort(),
  };
}
