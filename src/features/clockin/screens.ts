/** Loads with every page: names and loaders only. */
export const clockinScreens = {
  // The import runs when the loader is called, not before. It yields a module, from which each
  // loader takes the component by its name.
  MobileWidgetClockInStatus: async () =>
    (await import('./status/MobileWidgetClockInStatus')).MobileWidgetClockInStatus,
  MobileWidgetClockInConfirmation: async () =>
    (await import('./confirmation/MobileWidgetClockInConfirmation')).MobileWidgetClockInConfirmation,
  MobileWidgetCommonAccessRequest: async () =>
    (await import('./accessRequest/MobileWidgetCommonAccessRequest')).MobileWidgetCommonAccessRequest,
};
