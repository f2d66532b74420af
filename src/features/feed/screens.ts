/** Loads with every page: names and loaders only. */
export const feedScreens = {
  Feed: async () => (await import('./screen/Feed')).Feed,
};
