import type { ChatMessage, NewMessage } from './ChatService';

/** A message on its way. It stays here until the conversation shows it, or somebody drops it. */
export interface OutgoingMessage extends ChatMessage {
  status: 'pending' | 'sent' | 'failed';
}

/** What the outbox knows about it besides. */
export interface Entry extends OutgoingMessage {
  content: NewMessage;
  /** The connection has failed it: it goes by itself as soon as there is one again. */
  isWaiting?: boolean;
}

let count = 0;

/** Below the ids of the service. */
const createId = () => -++count;

export function createEntry(content: NewMessage, senderId: string): Entry {
  const { file, ...message } = content;
  return {
    ...message,
    ...(file && { file: { name: file.name, type: file.type, size: file.size } }),
    content,
    messageId: createId(),
    requestId: '',
    senderId,
    createdAt: Date.now(),
    status: 'pending',
  };
}

export type ConversationEntries = [url: string, entries: Entry[]];

/** What is still to be sent after a reload. Files can't be stored. */
export const dropSettled = ([url, list]: ConversationEntries): ConversationEntries => [
  url,
  list.filter(({ status, file }) => status !== 'sent' && !file),
];

/** These may have arrived: they don't go by themselves, and the conversation drops those that it has. */
export const restore = ([url, list]: ConversationEntries): ConversationEntries => [
  url,
  list.map((entry) => ({ ...entry, messageId: createId(), status: 'failed', isWaiting: false })),
];
