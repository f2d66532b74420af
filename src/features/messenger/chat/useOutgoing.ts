import { useCallback, useSyncExternalStore } from 'react';
import { useChat } from './ChatProvider';
import type { OutgoingMessage } from './outboxEntries';

const NONE: OutgoingMessage[] = [];
const notListening = () => () => {};

/** What this person is sending to a conversation, or could not send. */
export function useOutgoing(url: string) {
  const { outbox } = useChat();
  const read = useCallback(() => outbox?.read(url) ?? NONE, [outbox, url]);
  return useSyncExternalStore(outbox?.subscribe ?? notListening, read);
}
