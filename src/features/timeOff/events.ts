/**
 * Adds an event without details to the bridge's `EventDetails` by declaration merging.
 */
declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    /** @closes */
    'mobileTimeOff:onClose': undefined;
  }
}

/**
 * Makes this a module, which `declare module` needs to extend the other one.
 */
export {};
