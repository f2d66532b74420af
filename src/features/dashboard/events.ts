declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'dashboard:reloadWidgets': undefined;
    /** A widget may have another height now. */
    'dashboard:screenChange': Record<string, never>;
  }
}

export {};
