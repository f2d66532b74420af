/*
 * Works out the next state of a session from the present one and an action, without changing the
 * record it gets. Most actions replace a field or two; renewing a session and signing out touch
 * several that have to fit together. An action that changes nothing may give back the same record.
 * The state that the host gave comes along as a third argument, because resetting the address and
 * signing out return to it.
 */
import type { Home } from '../rest/apiBase';
import { readRecord, readRecords } from '../rest/readRecords';
import { SESSION_ENDED } from './appErrors';
import { buildProfile } from './buildProfile';
import type { AppState, Business, Employment, Enterprise, LoginResponse, Profile } from './sessionRecords';

/**
 * What may be dispatched. `undefined` as `data` empties the field, except with `set api path`,
 * which then goes back to the host's address.
 */
export type AppStateAction =
  | { type: 'set profile'; data: LoginResponse }
  | { type: 'update profile'; data: Partial<Profile> }
  | { type: 'set business'; data: Business }
  | { type: 'set businessLoaded'; data: unknown }
  | { type: 'set sessionId'; data: string | undefined }
  | { type: 'renew session'; data: string }
  | { type: 'set locationId'; data: string | undefined }
  | { type: 'set enterprise id'; data: string | undefined }
  | { type: 'set enterprise data'; data: Enterprise | undefined }
  | { type: 'set employments'; data: Employment[] | undefined }
  | { type: 'set organizationLevelName'; data: string | undefined }
  | { type: 'set api path'; data: string | undefined }
  | { type: 'set home'; data: Home | undefined }
  | { type: 'set app error'; data: string | boolean }
  | { type: 'set offline'; data: boolean }
  | { type: 'clear app state'; data?: { keepEnterpriseInfo?: boolean } };

/** `initialState` is what the host gave: signing out goes back to it, less whatever names the person. */
export function appStateReducer(state: AppState, action: AppStateAction, initialState: AppState): AppState {
  switch (action.type) {
    case 'set profile':
      return { ...state, profile: buildProfile(action.data) };
    case 'update profile':
      // Works without a profile, too: the result then holds just the given fields, which is why it
      // needs the cast.
      return { ...state, profile: { ...state.profile, ...action.data } as Profile };
    case 'set business':
      return { ...state, business: action.data };
    case 'set businessLoaded':
      return { ...state, businessLoaded: Boolean(action.data) };
    case 'set sessionId':
      return { ...state, sessionId: action.data };
    case 'renew session':
      return renewSession(state, action.data);
    case 'set locationId':
      return { ...state, locationId: action.data };
    case 'set enterprise id':
      return { ...state, enterpriseId: action.data };
    case 'set enterprise data':
      return { ...state, enterpriseData: action.data };
    case 'set employments':
      return { ...state, employments: readEmployments(action.data) };
    case 'set organizationLevelName':
      return { ...state, upperfieldLabel: action.data };
    case 'set api path':
      // With `/other/` the path is `/other/` and counts as tried; with `undefined` it is the
      // host's again and doesn't.
      return { ...state, apiPath: action.data ?? initialState.apiPath, isApiPathTried: Boolean(action.data) };
    case 'set home':
      // Once a home is set, or taken away, the address no longer counts as tried.
      return { ...state, home: action.data, isApiPathTried: false };
    case 'set app error':
      // An ended session covers the screen for good: the next sign-in starts a screen of its own.
      if (state.appError === SESSION_ENDED) return state;
      // Uncovering the screen also ends `isOffline`. Another message leaves that as it was, and
      // can't switch it on.
      return { ...state, appError: action.data, isOffline: Boolean(action.data) && state.isOffline };
    case 'set offline':
      return { ...state, isOffline: action.data };
    case 'clear app state':
      return clearAppState(state, initialState, action.data?.keepEnterpriseInfo);
    default:
      throw new Error(`Unknown app state action: ${JSON.stringify(action)}`);
  }
}

const readEmployments = (employments?: Employment[]) =>
  readRecords(employments).map((job) =>
    job.dynamicOnboardingList ? readRecord(job, { dynamicOnboardingList: [] }) : job,
  );

/** Renews it in the list of jobs, too: screens find the person's current job by its session. */
function renewSession(state: AppState, sessionId: string): AppState {
  // Compares with the old session, so it has to run before the state takes the new one.
  const isCurrent = (job: Employment) => job.sessionId === state.sessionId;
  // With `job` renewed as `renewedJob`, the job that had `job` gets the new session and the others
  // stay the same objects.
  const employments = state.employments?.map((job) => (isCurrent(job) ? { ...job, sessionId } : job));
  return { ...state, sessionId, employments };
}

/**
 * Signing out keeps `SESSION_ENDED` on the screen and turns any other message into false.
 */
function clearAppState(state: AppState, initialState: AppState, keepEnterpriseInfo = false): AppState {
  // The host's values come first, and the fields below overwrite them: the host may itself have
  // passed a session, a location or a profile, which must not come back. A field that isn't named
  // here, such as `themeName`, returns to what the host gave.
  return {
    ...initialState,
    sessionId: undefined,
    locationId: undefined,
    profile: undefined,
    employments: undefined,
    business: undefined,
    appError: state.appError === SESSION_ENDED && SESSION_ENDED,
    // Whoever signs in next at this enterprise does so in the same data centre.
    apiPath: keepEnterpriseInfo ? state.apiPath : initialState.apiPath,
    isApiPathTried: keepEnterpriseInfo && state.isApiPathTried,
    home: keepEnterpriseInfo ? state.home : undefined,
    enterpriseData: keepEnterpriseInfo ? state.enterpriseData : undefined,
    enterpriseId: keepEnterpriseInfo ? state.enterpriseId : undefined,
  };
}
