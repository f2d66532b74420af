declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    /** @closes The host knows it, although the table does not publish it. */
    'epr:unmount': undefined;
  }
}

export {};
