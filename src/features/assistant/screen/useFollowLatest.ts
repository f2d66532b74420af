import { useLayoutEffect, useRef } from 'react';

/** Pixels above the item. */
const GAP = 8;

/**
 * Keeps the latest of a growing number of items in view: its start, once it is higher than the area. Whoever scrolls
 * elsewhere stays there until there is another item.
 */
export function useFollowLatest(count: number) {
  const area = useRef<HTMLDivElement>(null);
  const list = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another item begins anew.
  useLayoutEffect(() => {
    const [view, items] = [area.current, list.current];
    if (!view || !items) return undefined;
    let place: number | undefined;
    const observer = new ResizeObserver(() => {
      if (place !== undefined && Math.abs(view.scrollTop - place) > 1) return;
      const last = items.lastElementChild?.getBoundingClientRect();
      view.scrollTop += (last?.top ?? 0) - view.getBoundingClientRect().top - GAP;
      place = view.scrollTop;
    });
    observer.observe(items);
    return () => observer.disconnect();
  }, [count]);
  return { area, list };
}
