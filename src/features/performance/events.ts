declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    /** Raised by the performance screens; the host knows it although the table does not publish it. */
    'epr:unmount': undefined;
  }
}

export {};
