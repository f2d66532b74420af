import { type EventDetails, INTEGRATION_EVENTS } from './integrationEvents';

/** Raises an event for the host and for our own screens. Every listener has run when this returns. */
export function dispatchIntegrationEvent<Name extends keyof EventDetails>(
  name: Name,
  ...[detail]: EventDetails[Name] extends undefined ? [] : [detail: EventDetails[Name]]
) {
  document.dispatchEvent(new CustomEvent(name, { detail: keepExceptions(detail) }));
}

/** Tells the host of an exception. */
export function reportException(error: unknown) {
  dispatchIntegrationEvent(INTEGRATION_EVENTS.global.onError, { event: 'api.error', error });
}

/** Hosts write down what they hear as JSON, in which an exception would be "{}". */
function keepExceptions(detail: unknown) {
  for (const value of [detail, ...Object.values(detail ?? {})]) {
    if (!(value instanceof Error)) continue;
    const { name, message, stack } = value;
    Reflect.defineProperty(value, 'toJSON', { value: () => ({ ...value, name, message, stack }) });
  }
  return detail;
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
