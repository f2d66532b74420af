/** Loads with every page: names and loaders only. */
export const timesheetScreens = {
  MobileTimesheet: async () => (await import('./payPeriod/MobileTimesheet')).MobileTimesheet,
};
