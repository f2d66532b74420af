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
  filterEntries(entries, ({ status, file }) => status !== 'sent' && !file);

const DAY_MS = 24 * 60 * 60 * 1000;
/** Nobody wants what is older to go by itself. */
const TIMELY_MS = 3 * DAY_MS;
/** Until then, its writer can see that it has never gone. */
const LONGEST_KEPT_MS = 30 * DAY_MS;

/** What an earlier page has left goes by itself, but for what the service has refused. */
export const restore = (entries: ConversationEntries[]) =>
  filterEntries(entries, ({ createdAt }) => createdAt > Date.now() - LONGEST_KEPT_MS).map(
    ([url, list]): ConversationEntries => [
      url,
      list.map((entry) => {
        const isTimely = entry.createdAt > Date.now() - TIMELY_MS;
        const isWaiting = isTimely && (entry.isWaiting || entry.status === 'pending');
        return { ...entry, messageId: createId(), status: isWaiting ? 'pending' : 'failed', isWaiting };
      }),
    ],
  );

const filterEntries = (entries: Iterable<ConversationEntries>, isKept: (entry: Entry) => boolean) =>
  [...entries]
    .map(([url, list]): ConversationEntries => [url, list.filter(isKept)])
    .filter(([, list]) => list.length);
