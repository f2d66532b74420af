import { createContext, useContext, useMemo } from 'react';
import type { ApiClient } from '../rest/ApiClient';
import type { SharedAnswers } from '../rest/sharedAnswers';
import type { PermissionName } from '../vocabulary/PermissionName';
import type { AppState, Business, LoginResponse, TavrinProfile } from './sessionRecords';

export interface AppContextValue {
  appState: AppState;
  /** The state of this very moment, for code that goes on after a wait. */
  getAppState: () => AppState;
  /** One object for the life of the screen: safe in the dependencies of an effect. */
  api: ApiClient;
  /** As `api`, for what a person doesn't wait for: a lost connection then covers nothing. */
  quietApi: ApiClient;
  /** Resolves with the next answer to any call, for what has failed quietly and is still needed. */
  whenAnswered: () => Promise<void>;
  /** Whether the latest call has got no answer: right after a failure, this says why. */
  isCutOff: () => boolean;
  /** What `useShared` has found for this person. */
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
   * Has this screen ask the API at another address, which the API itself has named; without one, where it did before.
   * Other screens follow once somebody has signed in there. Fails when the address isn't safe.
   */
  setApiPath: (apiPath?: string) => void;
  /** Has other screens follow at once: the person goes on to sign in outside this one. */
  keepApiPath: () => void;
  setSessionId: (sessionId: string) => void;
  setBusinessId: (businessId: string) => void;
  setBusiness: (business: Business) => void;
  setEnterpriseId: (enterpriseId: string) => void;
  /** Forgets the person; the enterprise, with the address of its API, only when it isn't to be kept. */
  clearAppState: (options?: { keepEnterpriseInfo?: boolean }) => void;
  /** For clients of your own: the server has refused this session. Changes nothing when another one counts by now, or none. */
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
