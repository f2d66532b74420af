/**
 * Paths that the route table matches and the main page navigates to.
 */
export const NotificationsCenterRoute = {
  Main: '/',
  UpsertContactInfo: '/upsert-contact-info',
} as const;
