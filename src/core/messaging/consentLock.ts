/** The parts of the product that an enterprise can close to workers off the clock. */
export enum CommunicationModule {
  Newsfeed = 'NewsFeed',
  Chat = 'Chat',
  Announcements = 'Announcements',
}

export enum ConsentLockStatus {
  View = 'View',
  Loading = 'Loading',
  AskConsent = 'AskConsent',
  Lock = 'Lock',
}

/** Whether content of the module must not be read now. A worker who may consent sees it as soon as they do. */
export const isLocked = (status: ConsentLockStatus) =>
  status === ConsentLockStatus.Lock || status === ConsentLockStatus.AskConsent;

export interface ConsentState {
  isLoading: boolean;
  hasFailed?: boolean;
  preferences?: MessagingPreferencesRecord;
  /** Those of the preferences, or none for a worker whom no restriction concerns. */
  restrictedModules: CommunicationModule[];
  clockedIn?: boolean;
  /** Whether the worker agreed to look in off the clock. Unset: not answered yet, so ask. */
  hasConsent?: boolean;
}

export interface MessagingPreferencesRecord {
  restrictedCommModules?: CommunicationModule[];
  employeeOptInEnabled?: boolean;
  workHoursDeterminer?: string;
  chatEnabled?: boolean;
  announcementsEnabled?: boolean;
  moderationEnabled?: boolean;
  roleGroupsEnabled?: boolean;
  areAnnouncementsCoPilotEnabled?: boolean;
  isAnnouncementTranslationEnabled?: boolean;
  isNewsFeedCommentEnabled?: boolean;
  isNewsFeedReactionEnabled?: boolean;
  isNewsFeedCoPilotEnabled?: boolean;
  isNewsTranslationEnabled?: boolean;
}

export function findLockStatus(consent: ConsentState, module: CommunicationModule) {
  const { isLoading, preferences, restrictedModules, clockedIn, hasConsent } = consent;
  if (isLoading) return ConsentLockStatus.Loading;
  // Without preferences nobody knows what is restricted.
  if (!preferences) return ConsentLockStatus.Lock;
  if (clockedIn || !restrictedModules.includes(module)) return ConsentLockStatus.View;
  if (!preferences.employeeOptInEnabled || hasConsent === false) return ConsentLockStatus.Lock;
  return hasConsent ? ConsentLockStatus.View : ConsentLockStatus.AskConsent;
}
