/** Loads with every page: names and loaders only. */
export const accountScreens = {
  // The import runs when the loader is called, not when this module loads; the named export is
  // then picked out of the module.
  MobileProfileManagement: async () =>
    (await import('./profile/MobileProfileManagement')).MobileProfileManagement,
  // The key and the export differ here: FeedbackForm gives FeedbackFormApp.
  FeedbackForm: async () => (await import('./shared/feedbackForm/FeedbackFormApp')).FeedbackFormApp,
  MyWorkProfiles: async () => (await import('./workProfiles/MyWorkProfiles')).MyWorkProfiles,
  SecurityCenter: async () => (await import('./securityCenter/SecurityCenter')).SecurityCenter,
  NotificationsCenter: async () =>
    (await import('./notificationsCenter/NotificationsCenter')).NotificationsCenter,
};
