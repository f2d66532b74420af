import { type EventDetails, INTEGRATION_EVENTS } from './integrationEvents';

/** Raises an event for the host and for our own screens. Every listener has run when this returns. */
export function dispatchIntegrationEvent<Name extends keyof EventDetails>(
  name: Name,
  ...[detail]: EventDetails[Name] extends undefined ? [] : [detail: EventDetails[Name]]
) {
  document.dispatchEvent(new CustomEvent(name, { detail }));
}

export type EventHandlers = { [Name in keyof EventDetails]?: (detail: EventDetails[Name]) => void };

/** Adds one listener for each event of the map, and returns the function that removes exactly these. */
export function listenToEvents(handlers: EventHandlers) {
  const controller = new AbortController();
  for (const [name, handler] of Object.entries(handlers)) {
    document.addEventListener(
      name,
      (event) => (handler as (detail: unknown) => void)((event as CustomEvent).detail),
      { signal: controller.signal },
    );
  }
  return () => controller.abort();
}

/** Tells the host how far a screen has come in loading. */
export function markPerformance(mark: string) {
  dispatchIntegrationEvent(INTEGRATION_EVENTS.global.performance, mark);
}
