import { useMemo, useState } from 'react';
import type { Conversation } from '../chat/ChatService';
import type { GroupedMessage } from './groupMessages';

/**
 * Parts the news, which has come while the conversation was open or is still on its way, from what was there before.
 * Screen readers read out the news only. It is always drawn: if it went and came back, they would repeat it.
 */
export function useNews(groups: GroupedMessage[], status: Conversation['status']) {
  /** When the latest message was written that was there at first. */
  const [openedWith, setOpenedWith] = useState<number>();
  if (openedWith === undefined) {
    // A message that couldn't be sent is there before the others, and may be older.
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
