/*
 * Measures a box and watches whether it is on screen, with two observers that one effect starts
 * after the first render. `ref` must be on an element by then, as the effect doesn't run again for
 * a later one.
 */
import { useEffect, useRef, useState } from 'react';

export interface Size {
  width: number;
  height: number;
}

/** How large the box is that a chart fills, and whether a person can see it. */
export function useChartSurface() {
  const ref = useRef<HTMLDivElement>(null);
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    const box = ref.current;
    if (!box) return;
    const resizing = new ResizeObserver(() => setSize({ width: box.clientWidth, height: box.clientHeight }));
    // Several changes can arrive in one call, oldest first, so the last entry counts.
    const scrolling = new IntersectionObserver((entries) =>
      setIsVisible(Boolean(entries.at(-1)?.isIntersecting)),
    );
    resizing.observe(box);
    scrolling.observe(box);
    return () => {
      resizing.disconnect();
      scrolling.disconnect();
    };
  }, []);
  return { ref, size, isVisible };
}
