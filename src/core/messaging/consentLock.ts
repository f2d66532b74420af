import { listRestrictions } from './askForConsent';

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

/** What the server has said so far. Screens don't read it themselves: `useLock` tells them what may be seen. */
export interface ConsentState {
  preferences?: MessagingPreferencesRecord;
  clock?: ClockStatus;
  /** Whether the worker agreed to look in off the clock. Unset: not answered yet, so ask. */
  hasConsent?: boolean;
  /** The server has refused one of the calls for this, or sent no record. */
  hasFailed?: boolean;
}

export interface ClockStatus {
  isOnClock?: boolean;
  /** No restriction concerns this worker. */
  unrestricted?: boolean;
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

/** Whether something is still missing that decides what may be seen. */
export const isIncomplete = ({ preferences, clock }: ConsentState) =>
  !preferences || (listRestrictions(preferences).length > 0 && !clock);

export function findLockStatus(consent: ConsentState, module: CommunicationModule) {
  const { preferences, clock, hasConsent, hasFailed } = consent;
  // Most enterprises restrict nothing: a failure there must not close everything.
  if (!preferences) return hasFailed ? ConsentLockStatus.View : ConsentLockStatus.Loading;
  if (!listRestrictions(preferences).includes(module)) return ConsentLockStatus.View;
  if (!clock) return hasFailed ? ConsentLockStatus.Lock : ConsentLockStatus.Loading;
  if (clock.isOnClock || clock.unrestricted) return ConsentLockStatus.View;
  if (!preferences.employeeOptInEnabled || hasConsent === false) return ConsentLockStatus.Lock;
  return hasConsent ? ConsentLockStatus.View : ConsentLockStatus.AskConsent;
}
