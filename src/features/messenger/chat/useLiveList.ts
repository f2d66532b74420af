import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { isDeepEqual } from '../../../ui/forms/isDeepEqual';
import { useChat } from './ChatProvider';
import type { LiveList, OpenList } from './ChatService';

const LOADING: LiveList<never> = { items: [], hasMore: false, status: 'loading' };

/**
 * Keeps a list of the chat service open while it is shown. Pass a stable function: a new one opens another list. What a
 * lost connection has kept from loading comes as soon as there is one again.
 */
export function useLiveList<Item extends object>(
  keyOf: (item: Item) => unknown,
  open?: (show: (list: LiveList<Item>) => void) => OpenList,
) {
  const [list, setList] = useState<LiveList<Item>>(LOADING);
  const [round, setRound] = useState(0);
  const opened = useRef<OpenList>(undefined);
  const findKey = useRef(keyOf);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each round opens the list once more.
  useEffect(() => {
    if (!open) return;
    let isOver = false;
    setList((previous) => ({ ...previous, status: 'loading' }));
    const current = open((next) => {
      if (isOver) return;
      setList((previous) => ({ ...next, items: keepEqual(previous.items, next.items, findKey.current) }));
    });
    opened.current = current;
    return () => {
      isOver = true;
      current.close();
    };
  }, [open, round]);

  const loadMore = useCallback(() => opened.current?.loadMore(), []);
  const isBegun = list.items.length > 0;
  const retry = useCallback(
    () => (isBegun ? loadMore() : setRound((count) => count + 1)),
    [isBegun, loadMore],
  );
  const { service } = useChat();
  const hasFailed = list.status === 'failed';
  // Not in `useEffect`, which may run too late: the connection can be back as soon as people read that it was gone.
  useLayoutEffect(() => (hasFailed ? service?.onReconnect(retry) : undefined), [hasFailed, service, retry]);
  return { ...list, loadMore, retry };
}

/** Every change comes as a whole new list. Items that say the same stay the same, so only what is new is redrawn. */
function keepEqual<Item extends object>(previous: Item[], next: Item[], keyOf: (item: Item) => unknown) {
  const known = new Map(previous.map((item) => [keyOf(item), item]));
  return next.map((item) => {
    const same = known.get(keyOf(item));
    return same && isDeepEqual(same, item) ? same : item;
  });
}
