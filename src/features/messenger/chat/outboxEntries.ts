import type { ChatMessage, NewMessage } from './ChatService';

/** A message on its way. It stays here until the conversation shows it, or somebody drops it. */
export interface OutgoingMessage extends ChatMessage {
  status: 'pending' | 'sent' | 'failed';
}

/** A message with what only the outbox needs to know of it. */
export interface Entry extends OutgoingMessage {
  content: NewMessage;
  /**
   * Whether the message goes by itself as soon as it can: its turn is still to come, or the connection has failed it.
   */
  isWaiting?: boolean;
}

let count = 0;

/** An id below 0, where the service has none. */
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

/** The messages that a later page is to send. Files can't be stored. */
export const keepUnsent = (entries: Iterable<ConversationEntries>) =>
  [...entries]
    .map(
      ([url, list]): ConversationEntries => [
        url,
        list.filter(({ status, file }) => status !== 'sent' && !file),
      ],
    )
    .filter(([, list]) => list.length);

/** Takes over what an earlier page has left. It goes by itself, but for what the service has refused. */
export const restore = (list: Entry[]) =>
  list.map((entry): Entry => {
    const isWaiting = entry.isWaiting || entry.status === 'pending';
    return { ...entry, messageId: createId(), status: isWaiting ? 'pending' : 'failed', isWaiting };
  });

/** Half a day later, "today" and "in ten minutes" mean something else. */
const TIMELY_MS = 12 * 60 * 60 * 1000;

/** Whether a message may still go by itself. Its writer can send it at any time. */
export const isTimely = ({ createdAt }: Entry) => createdAt > Date.now() - TIMELY_MS;
