import { useEffect } from 'react';
import { listenToEvents } from './bridge';
import type { EventDetails } from './integrationEvents';

/** Listens while the calling component is on screen. Pass a stable handler: a new one registers anew. */
export function useIntegrationEvent<Name extends keyof EventDetails>(
  name: Name,
  handler: (detail: EventDetails[Name]) => void,
) {
  useEffect(() => listenToEvents({ [name]: handler }), [name, handler]);
}
