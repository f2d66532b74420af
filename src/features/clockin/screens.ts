/** Loads with every page: names and loaders only. */
export const clockinScreens = {};
