import { useEffect, useRef } from 'react';
import { QUICK_TAPS_MS } from '../../../core/platform/useOneTap';

/** The second of two quick taps is meant for the page that the first one has left: the next one doesn't hear it. */
export function useSecondTapGuard(pageKey: string) {
  const last = useRef({ pageKey, timeStamp: -Infinity });
  useEffect(() => {
    const controller = new AbortController();
    const check = (event: MouseEvent) => {
      const { pageKey: tappedPage, timeStamp } = last.current;
      last.current = { pageKey, timeStamp: event.timeStamp };
      if (tappedPage === pageKey || !isSecondTap(event, timeStamp)) return;
      event.preventDefault();
      event.stopPropagation();
    };
    document.addEventListener('click', check, { capture: true, signal: controller.signal });
    return () => controller.abort();
  }, [pageKey]);
}

/** Only a mouse counts its clicks. A key's have no count at all. */
function isSecondTap(event: MouseEvent, lastTimeStamp: number) {
  const isMouse = (event as PointerEvent).pointerType === 'mouse';
  return isMouse ? event.detail > 1 : event.detail > 0 && event.timeStamp - lastTimeStamp < QUICK_TAPS_MS;
}
