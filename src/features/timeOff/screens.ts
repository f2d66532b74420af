/** Loads with every page: names and loaders only. */
export const timeOffScreens = {
  MobileTimeOff: async () => (await import('./screen/MobileTimeOff')).MobileTimeOff,
};
