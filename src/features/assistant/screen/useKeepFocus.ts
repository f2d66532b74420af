import type { RefObject } from 'react';
import { useSkipFirstEffect } from '../../../ui/forms/useSkipFirstEffect';
import { isShown } from '../../../ui/navigation/rememberPlace';

/**
 * Whoever answers with the keys loses the button or the form they have used: they go on from the exchange that has come.
 * Otherwise the next press could close the chat.
 */
export function useKeepFocus(list: RefObject<HTMLElement | null>, lastId?: string) {
  useSkipFirstEffect(() => {
    const { activeElement } = document;
    const isLost = !activeElement || activeElement === document.body || !isShown(activeElement);
    const exchange = list.current?.lastElementChild;
    if (!isLost || !(exchange instanceof HTMLElement)) return;
    exchange.tabIndex = -1;
    exchange.style.outline = 'none';
    exchange.focus({ preventScroll: true });
  }, [list, lastId]);
}
