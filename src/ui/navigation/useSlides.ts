import { type PointerEvent, useEffect, useEffectEvent, useRef, useState } from 'react';
import { prefersCalm } from '../../core/platform/prefersCalm';

/** A drag of the mouse that is shorter is a click. */
const DRAG_PX = 40;

/**
 * Runs slides in a strip that scrolls from one to the next: by itself, by a swipe, or by the mouse. `index` is the
 * slide on the screen, whatever has moved the strip.
 */
export function useSlides(count: number, intervalMs: number) {
  const strip = useRef<HTMLDivElement>(null);
  const dragStart = useRef(0);
  const [index, setIndex] = useState(0);

  function show(next: number) {
    const { current: element } = strip;
    if (!element) return;
    const direction = getComputedStyle(element).direction === 'rtl' ? -1 : 1;
    element.scrollTo({
      left: direction * next * element.clientWidth,
      behavior: prefersCalm() ? 'auto' : 'smooth',
    });
  }

  const showNext = useEffectEvent(() => prefersCalm() || show((index + 1) % count));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each slide gets its whole time, however it has come.
  useEffect(() => {
    const timer = setInterval(() => showNext(), intervalMs);
    return () => clearInterval(timer);
  }, [index, intervalMs]);

  return {
    index,
    show,
    stripProps: {
      ref: strip,
      onScroll() {
        const { scrollLeft = 0, clientWidth = 1 } = strip.current ?? {};
        setIndex(Math.round(Math.abs(scrollLeft) / clientWidth));
      },
      onPointerDown(event: PointerEvent) {
        dragStart.current = event.clientX;
      },
      onPointerUp(event: PointerEvent) {
        const distance = event.clientX - dragStart.current;
        if (event.pointerType !== 'mouse' || Math.abs(distance) < DRAG_PX) return;
        const isRTL = getComputedStyle(event.currentTarget).direction === 'rtl';
        const step = distance < 0 === isRTL ? -1 : 1;
        show(Math.min(count - 1, Math.max(0, index + step)));
      },
    },
  };
}
