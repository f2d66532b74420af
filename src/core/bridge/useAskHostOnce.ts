import { useRef } from 'react';
import { dispatchIntegrationEvent } from './bridge';

const QUICK_TAPS_MS = 500;

/** For events on which the host opens or closes a screen: two quick taps count as one. */
export function useAskHostOnce() {
  const askedAt = useRef(-Infinity);
  const ask = (...event: Parameters<typeof dispatchIntegrationEvent>) => {
    const now = performance.now();
    if (now - askedAt.current < QUICK_TAPS_MS) return;
    askedAt.current = now;
    dispatchIntegrationEvent(...event);
  };
  return ask as typeof dispatchIntegrationEvent;
}
