/** Loads with every page: names and loaders only. */
export const loginScreens = {
  LoginApp: async () => (await import('./app/LoginApp')).LoginApp,
};
