import { type RefObject, useCallback, useLayoutEffect, useRef, useState } from 'react';

/** So many items fill a phone, and more. A slow one draws them without a noticeable pause. */
const STEP = 12;

/**
 * The end of a conversation that may have gone on for months. Earlier items come as somebody scrolls up to them; what
 * they read stays where it is.
 */
export function useLatestFirst<Item extends { id: string }>(
  items: Item[],
  area: RefObject<HTMLElement | null>,
  list: RefObject<HTMLElement | null>,
) {
  const [firstId, setFirstId] = useState(items.at(-STEP)?.id);
  // Another conversation doesn't have this item, and shows whole.
  const hiddenCount = Math.max(
    0,
    items.findIndex(({ id }) => id === firstId),
  );
  const earlierId = items[Math.max(0, hiddenCount - STEP)]?.id;
  const showEarlier = useCallback(() => setFirstId(earlierId), [earlierId]);

  const first = useRef<HTMLElement>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only earlier items move the others.
  useLayoutEffect(() => {
    const now = list.current?.firstElementChild as HTMLElement | undefined;
    if (area.current && now && first.current?.isConnected)
      area.current.scrollTop += first.current.offsetTop - now.offsetTop;
    first.current = now;
  }, [firstId, area, list]);

  return { shown: items.slice(hiddenCount), showEarlier: hiddenCount > 0 ? showEarlier : undefined };
}
