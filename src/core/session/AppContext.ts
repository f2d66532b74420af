import { createContext, useContext, useMemo } from 'react';
import type { ApiClient } from '../rest/ApiClient';
import type { SharedAnswers } from '../rest/sharedAnswers';
import type { PermissionName } from '../vocabulary/PermissionName';
import type { AppState, Business, LoginResponse, TavrinProfile } from './sessionRecords';

export interface AppContextValue {
  appState: AppState;
  /** The state as it is now. `appState` is that of the last drawing, and old after a wait. */
  getAppState: () => AppState;
  /** The screen's REST client. It stays the same object, so an effect may depend on it. */
  api: ApiClient;
  /** As `api`, for calls that nobody waits for: when one gets no answer, no message covers the screen. */
  quietApi: ApiClient;
  /** Resolves with the next answer to any call: the time to repeat what has failed quietly and is still needed. */
  whenAnswered: () => Promise<void>;
  /** Whether the latest call has got no answer: right after a failure, this says why. */
  isCutOff: () => boolean;
  /** Has the screen look for the signal: once that is there, everything that has failed loads again. */
  noteLostCall: () => void;
  /** For clients of your own: there is an answer to a call that was sent at this time. */
  noteAnswer: (sentAt: number) => void;
  /** The answers that `useShared` has got for this person. */
  answers: SharedAnswers;
  isConsole: boolean;
  isRTL: boolean;
  hasPermission: (permissionName: PermissionName) => boolean;
  /** Covers the screen with a message and a refresh link; false uncovers it. */
  setAppError: (error: string | boolean) => void;
  /** Stores who has signed in. The caller sets the session itself. */
  processLoginResponse: (response: LoginResponse) => void;
  setProfile: (response: LoginResponse) => void;
  updateProfile: (fields: Record<string, unknown>) => void;
  /** Loads the profile when it is missing (or `force` is on) and then starts loading the business. */
  loadMainData: (force?: boolean) => Promise<void>;
  /**
   * Sends this screen's calls to an address that the API has named, or without one back to where they went before.
   * Other screens follow once somebody has signed in there. Throws when the address isn't safe.
   */
  setApiPath: (apiPath?: string) => void;
  /** Has other screens follow at once, for a person who goes on to sign in outside this one. */
  keepApiPath: () => void;
  setSessionId: (sessionId: string) => void;
  setBusinessId: (businessId: string) => void;
  setBusiness: (business: Business) => void;
  setEnterpriseId: (enterpriseId: string) => void;
  /** Forgets the person and, unless `keepEnterpriseInfo` is on, the enterprise with the address of its API. */
  clearAppState: (options?: { keepEnterpriseInfo?: boolean }) => void;
  /**
   * Ends the session that the server has refused. For calls that go neither through `api` nor through the store. Does
   * nothing when the screen has another session by now, or none.
   */
  endSession: (refusedSessionId: string) => void;
}

/** Outside a rendered screen the context is an empty record. */
export const AppContext = createContext<AppContextValue>({} as AppContextValue);

export const useAppContext = () => useContext(AppContext);
export const useAppState = () => useContext(AppContext).appState;
export const useCurrentProfile = () => useAppState().profile;
export const useHasSession = () => Boolean(useAppState().sessionId);
export const useIsConsole = () => useContext(AppContext).isConsole;
export const useIsMobile = () => !useIsConsole();
export const useIsRTL = () => useContext(AppContext).isRTL;
export const useHasMultipleEmployments = () => (useAppState().employments?.length ?? 0) > 1;

export function useTavrinProfile(): TavrinProfile {
  const profile = useAppState().profile?.tavrinProfileApi;
  return useMemo(() => ({ ...profile }), [profile]);
}
