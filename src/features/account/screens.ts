/** Loads with every page: names and loaders only. */
export const accountScreens = {
  MyWorkProfiles: async () => (await import('./workProfiles/MyWorkProfiles')).MyWorkProfiles,
  TermsOfServiceStandalone: async () =>
    (await import('./terms/TermsOfServiceStandalone')).TermsOfServiceStandalone,
};
