import { createContext, useContext } from 'react';
import { type CommunicationModule, ConsentLockStatus, type MessagingPreferencesRecord } from './consentLock';

export interface MessagingPreferences {
  /** The server's record; empty until it has come. */
  preferences: MessagingPreferencesRecord;
  isLoading: boolean;
  /** There are no preferences, since they could not be loaded: everything stays locked until a reload succeeds. */
  hasFailed: boolean;
  reload: () => Promise<void>;
  /** Modules that are closed off the clock, whether or not this worker may look in. */
  restrictedModules: CommunicationModule[];
  getConsentLockStatus: (module: CommunicationModule) => ConsentLockStatus;
  giveConsent: () => void;
  rejectConsent: () => void;
  askForConsentAgain: () => void;
}

const nothing = () => undefined;

/** What the enterprise allows in the feed, chats and announcements. Without a provider above, nothing is locked. */
export const MessagingPreferencesContext = createContext<MessagingPreferences>({
  preferences: {},
  isLoading: false,
  hasFailed: false,
  reload: async () => undefined,
  restrictedModules: [],
  getConsentLockStatus: () => ConsentLockStatus.View,
  giveConsent: nothing,
  rejectConsent: nothing,
  askForConsentAgain: nothing,
});

export const useMessagingPreferences = () => useContext(MessagingPreferencesContext);
