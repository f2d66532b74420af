import { useEffect, useRef } from 'react';
import { useChat } from '../chat/ChatProvider';
import type { ChatMessage } from '../chat/ChatService';

/** When somebody deletes a message that is being changed here, its new text is nothing to lose any more. */
export function useDeletedEdits(url: string, messages: ChatMessage[]) {
  const { outbox } = useChat();
  const shown = useRef(messages);
  useEffect(() => {
    const before = shown.current;
    shown.current = messages;
    const [first] = messages;
    const edits = outbox?.texts.editsOf(url);
    if (!edits?.size || !first) return;
    const ids = new Set(messages.map(({ messageId }) => messageId));
    for (const { messageId, createdAt } of before) {
      // Messages from before the first one may only have to be loaded again.
      if (createdAt >= first.createdAt && !ids.has(messageId)) edits.delete(messageId);
    }
  }, [outbox, url, messages]);
}
