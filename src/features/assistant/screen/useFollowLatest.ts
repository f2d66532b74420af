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
    let isElsewhere = false;
    // After a tap on an earlier item, what opens there has to stay in sight, such as the question after a thumb down.
    const note = ({ target }: Event) => {
      isElsewhere ||= !items.lastElementChild?.contains(target as Node);
    };
    const observer = new ResizeObserver(() => {
      if (isElsewhere || (place !== undefined && Math.abs(view.scrollTop - place) > 1)) return;
      const last = items.lastElementChild?.getBoundingClientRect();
      view.scrollTop += (last?.top ?? 0) - view.getBoundingClientRect().top - GAP;
      place = view.scrollTop;
    });
    observer.observe(items);
    items.addEventListener('click', note);
    return () => {
      observer.disconnect();
      items.removeEventListener('click', note);
    };
  }, [count]);
  return { area, list };
}
