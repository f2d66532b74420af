/** Loads with every page: names and loaders only. */
export const messengerScreens = {
  // Each loader resolves to the component itself and not to its module. The import has to stay
  // inside the function, or the screen's code would load with every page.
  Announcement: async () =>
    (await import('./announcements/details/AnnouncementStandalone')).AnnouncementStandalone,
  AnnouncementNewFormWithLoader: async () =>
    (await import('./announcements/composer/AnnouncementNewFormWithLoader')).AnnouncementNewFormWithLoader,
  AnnouncementsList: async () =>
    (await import('./announcements/list/AnnouncementsListStandalone')).AnnouncementsListStandaloneWrapper,
  Chat: async () => (await import('./root/Messenger')).Messenger,
};
