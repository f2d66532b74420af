import type { ChatMessage, NewMessage } from './ChatService';

/** A message on its way. It stays here until the conversation shows it, or somebody drops it. */
export interface OutgoingMessage extends ChatMessage {
  status: 'pending' | 'sent' | 'failed';
}

/** What the outbox knows about it besides. */
export interface Entry extends OutgoingMessage {
  content: NewMessage;
  /** Its turn is still to come, or the connection has failed it: it goes by itself as soon as it can. */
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
    isWaiting: true,
  };
}

export type ConversationEntries = [url: string, entries: Entry[]];

/** What is still to be sent by a later page. Files can't be stored. */
export const keepUnsent = (entries: Iterable<ConversationEntries>) =>
  [...entries]
    .map(
      ([url, list]): ConversationEntries => [
        url,
        list.filter(({ status, file }) => status !== 'sent' && !file),
      ],
    )
    .filter(([, list]) => list.length);

/** What an earlier page has left goes by itself, but for what the service has refused. */
export const restore = (list: Entry[]) =>
  list.map((entry): Entry => {
    const isWaiting = entry.isWaiting || entry.status === 'pending';
    return { ...entry, messageId: createId(), status: isWaiting ? 'pending' : 'failed', isWaiting };
  });

/** Half a day later, "today" and "in ten minutes" mean something else. */
const TIMELY_MS = 12 * 60 * 60 * 1000;

/** Whether it may still go by itself. Its writer can send it at any time. */
export const isTimely = ({ createdAt }: Entry) => createdAt > Date.now() - TIMELY_MS;
