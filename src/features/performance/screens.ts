/** Loads with every page: names and loaders only. */
export const performanceScreens = {
  MobileEPR: async () => (await import('./root/MobileEPR')).MobileEPR,
};
