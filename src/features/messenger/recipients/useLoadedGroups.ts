/*
 * Gathers the groups page by page: the first page loads by itself, and loadMore appends the next.
 * When the client or the kind of groups changes, the list starts over from page 0. Two refs carry
 * this across renders: nextPage is the page to ask for, and latestStart numbers the starts, so
 * that groups asked for before a change aren't added to the new list.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { loadDynamicGroups, loadRoleGroups, type RecipientOption } from './recipientCalls';

export type RecipientsOf = 'announcement' | 'chat';

const NONE: RecipientOption[] = [];

/** The groups of a business, a thousand at a time. */
export function useLoadedGroups(recipientsOf: RecipientsOf, hasRoleGroups: boolean) {
  const { quietApi } = useAppContext();
  const [groups, setGroups] = useState(NONE);
  const [hasMore, setHasMore] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const nextPage = useRef(0);
  const latestStart = useRef(0);

  const loadMore = useCallback(async () => {
    // Chats can't use the older kind of groups, so nothing is requested for them.
    if (!hasRoleGroups && recipientsOf === 'chat') return;
    const start = latestStart.current;
    setIsLoading(true);
    try {
      const answer = await (hasRoleGroups
        ? loadRoleGroups(quietApi, nextPage.current)
        : loadDynamicGroups(quietApi));
      if (start !== latestStart.current) return;
      nextPage.current += 1;
      setGroups((loaded) => [...loaded, ...answer.groups]);
      // nextPage has already moved on here. With 2 more pages, it is 1 after the first page and
      // there is more; after the third it is 3, and the button goes.
      setHasMore(nextPage.current <= answer.morePages);
    } catch {
      // The REST client has reported it. The button asks for the same page.
      setHasMore(true);
    }
    setIsLoading(false);
  }, [quietApi, hasRoleGroups, recipientsOf]);

  useEffect(() => {
    // Has to be raised before loadMore is called, which remembers the number as its own.
    latestStart.current += 1;
    nextPage.current = 0;
    setGroups(NONE);
    loadMore();
  }, [loadMore]);

  return { groups, isLoading, hasMore, loadMore };
}
