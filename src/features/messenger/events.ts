declare module '../../core/bridge/integrationEvents' {
  interface EventDetails {
    'announcement:cancelEditing': undefined;
    'announcement:forceReload': undefined;
    'announcement:onDeleted': undefined;
    'announcement:onEdit': undefined;
    'announcement:onSaved': undefined;
    'announcement:submit': undefined;
    'chat:onEdit': undefined;
    'chat:submit': undefined;
  }
}

export {};
