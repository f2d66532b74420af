import { createContext, useContext } from 'react';
import { type CommunicationModule, ConsentLockStatus, type MessagingPreferencesRecord } from './consentLock';

/** The fields that screens read as the server sends them. */
type SentPreferences = Pick<
  MessagingPreferencesRecord,
  | 'restrictedCommModules'
  | 'employeeOptInEnabled'
  | 'workHoursDeterminer'
  | 'isAnnouncementTranslationEnabled'
  | 'isNewsFeedCommentEnabled'
  | 'isNewsFeedReactionEnabled'
  | 'isNewsFeedCoPilotEnabled'
  | 'isNewsTranslationEnabled'
>;

/** Until the preferences have come, every feature counts as off. */
export interface MessagingPreferences extends SentPreferences {
  isLoaded: boolean;
  /** The server has answered, but not with what decides here: the preferences, or whether somebody is on the clock. */
  hasFailed: boolean;
  reload: () => Promise<void>;
  isChatEnabled: () => boolean;
  isAnnouncementsEnabled: () => boolean;
  isAnnouncementCoPilotEnabled?: boolean;
  isModerationEnabled: () => boolean;
  isRoleGroupsEnabled: () => boolean;
  /** Whether a module is closed off the clock, whether or not this worker may look in. */
  getModuleRestricted: (module: CommunicationModule) => { loading: boolean; restricted: boolean };
  getConsentLockStatus: (module: CommunicationModule) => ConsentLockStatus;
  giveConsent: () => void;
  rejectConsent: () => void;
  askForConsentAgain: () => void;
}

const no = () => false;
const nothing = () => undefined;

/** What the enterprise allows in the feed, chats and announcements. Without a provider above, nothing is locked. */
export const MessagingPreferencesContext = createContext<MessagingPreferences>({
  isLoaded: false,
  hasFailed: false,
  reload: async () => undefined,
  isChatEnabled: no,
  isAnnouncementsEnabled: no,
  isModerationEnabled: no,
  isRoleGroupsEnabled: no,
  getModuleRestricted: () => ({ loading: false, restricted: false }),
  getConsentLockStatus: () => ConsentLockStatus.View,
  giveConsent: nothing,
  rejectConsent: nothing,
  askForConsentAgain: nothing,
});

export const useMessagingPreferences = () => useContext(MessagingPreferencesContext);
