import { useEffect, useMemo } from 'react';
import { useChat } from '../chat/ChatProvider';
import type { ChatMessage, LiveList } from '../chat/ChatService';
import type { OutgoingMessage } from '../chat/outboxEntries';
import { useLiveList } from '../chat/useLiveList';
import { useOutgoing } from '../chat/useOutgoing';
import { useDeletedEdits } from './useDeletedEdits';

/** A message of the conversation, or one that is still on its way there. */
export type ShownMessage = ChatMessage & Partial<Pick<OutgoingMessage, 'status'>>;

const keyOf = ({ messageId }: ChatMessage) => messageId;

/**
 * An open conversation, with what this person is sending at its end. Its messages count as read only while
 * `isReadable`: without, it stays as it was.
 */
export function useConversation(url: string, isReadable: boolean) {
  const { service, outbox } = useChat();
  const open = useMemo(
    () =>
      isReadable && service
        ? (show: (conversation: LiveList<ChatMessage>) => void) => {
            outbox?.forgetSent(url);
            return service.openConversation(url, show);
          }
        : undefined,
    [service, outbox, url, isReadable],
  );
  const conversation = useLiveList(keyOf, open);
  const { items } = conversation;
  const outgoing = useOutgoing(url);

  useEffect(() => outbox?.settle(url, items), [outbox, url, items]);
  useDeletedEdits(url, items);

  const messages = useMemo<ShownMessage[]>(() => {
    if (!outgoing.length) return items;
    const arrived = new Set(items.map(({ requestId }) => requestId));
    return [...items, ...outgoing.filter(({ requestId }) => !requestId || !arrived.has(requestId))];
  }, [items, outgoing]);

  return { ...conversation, messages };
}
