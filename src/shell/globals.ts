/*
 * Merges the functions for drawing, for signing in and for events with the bridge's own into one
 * flat object, and declares the type of `window.options`. Names must differ between the groups: a
 * later spread silently replaces an equal name before it.
 */
import { dispatchIntegrationEvent, listenToEvents } from '../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../core/bridge/integrationEvents';
import type { HostOptions } from '../core/session/sessionRecords';
import { eventFunctions } from './eventFunctions';
import { renderFunctions } from './renderFunctions';
import { renderIntoContainer } from './renderIntoContainer';
import { signInFunctions } from './signInFunctions';

declare global {
  interface Window {
    /** Set by the host. */
    options?: HostOptions | null;
  }
}

/** Everything that the host's own code can call. */
export const globals = {
  renderIntoContainer,
  listenToEvents,
  dispatchIntegrationEvent,
  INTEGRATION_EVENTS,
  ...renderFunctions,
  ...signInFunctions,
  ...eventFunctions,
};
