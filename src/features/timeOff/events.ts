declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'mobileTimeOff:onClose': undefined;
  }
}

export {};
