import { useMemo, useState } from 'react';
import type { Conversation } from '../chat/ChatService';
import type { GroupedMessage } from './groupMessages';

/**
 * Parts what has come while the conversation was open, or is still on its way, from what was there before. Only news is read
 * out, and it is always drawn: coming back to it, people would hear it again.
 */
export function useNews(groups: GroupedMessage[], status: Conversation['status']) {
  /** When the latest message was written that was there at first. */
  const [openedWith, setOpenedWith] = useState<number>();
  if (openedWith === undefined) {
    // One that could not be sent is there before the others, and may be older.
    const latest = groups.findLast(({ message }) => !message.status);
    if (latest || status === 'ready') setOpenedWith(latest?.message.createdAt ?? 0);
  }
  return useMemo(() => {
    const firstNews = groups.findIndex(
      ({ message }) => message.status || message.createdAt > (openedWith ?? 0),
    );
    const count = firstNews < 0 ? groups.length : firstNews;
    return { earlier: groups.slice(0, count), news: groups.slice(count) };
  }, [groups, openedWith]);
}
