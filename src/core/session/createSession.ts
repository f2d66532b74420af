import { dispatchIntegrationEvent, listenToEvents, markPerformance, reportException } from '../bridge/bridge';
import { INTEGRATION_EVENTS } from '../bridge/integrationEvents';
import type { CallHeaders } from '../rest/ApiClient';
import { getApiBase, isSafeApiPath, isSameAddress } from '../rest/apiBase';
import { askEarly } from '../rest/earlyAnswers';
import { applyHeaders, buildSessionHeaders } from '../rest/sessionHeaders';
import { createSharedAnswers } from '../rest/sharedAnswers';
import { LOCATION_MISSING, SESSION_ENDED } from './appErrors';
import { type AppStateAction, appStateReducer } from './appStateReducer';
import { createSessionClients } from './createSessionClients';
import { buildBusinessPath, fetchBusiness, isBusinessPassed } from './fetchBusiness';
import { findLocationId } from './findLocationId';
import { forgetHome, keepHome, readHome } from './home';
import { joinPage, shareEnd } from './pageScreens';
import { relogin } from './relogin';
import { findLatestSession, forgetRenewalsTo } from './renewals';
import type { AppState, Business, LoginResponse } from './sessionRecords';
import { forgetStoredSession } from './storedSession';

/** What the session needs of parts that load beside it. */
interface SessionServices {
  t: (key: string) => string;
  /** Makes the business's time zone and week start the ones that dates are shown in. */
  applyCalendar: (business: Business) => Promise<void>;
}

/**
 * The session and context of one rendered screen. It needs no React, so that the person and the business load while the
 * screen's code is still on its way.
 */
export type Session = ReturnType<typeof createSession>;

export function createSession(initialState: AppState, { t, applyCalendar }: SessionServices) {
  let state: AppState = {
    ...initialState,
    sessionId: findLatestSession(initialState.sessionId),
    home: readHome(),
  };
  const listeners = new Set<() => void>();
  const answers = createSharedAnswers();
  // The number of the newest load: the answer to an older one is dropped.
  let mainLoad = 0;
  let businessLoad = 0;
  let hasEnded = false;
  let signIns = 0;
  let profileChanges = 0;

  function dispatch(...actions: AppStateAction[]) {
    profileChanges += actions.filter(({ type }) => type === 'update profile').length;
    state = actions.reduce((current, action) => appStateReducer(current, action, initialState), state);
    for (const listener of listeners) listener();
  }

  const getState = () => state;
  const clients = createSessionClients({ getState, dispatch, setSessionId, endSession, t });
  const { api } = clients;
  const screen = {
    getSessionId: () => state.sessionId,
    isTried: (url: string) =>
      Boolean(state.isApiPathTried) && url.startsWith(new URL(getApiBase(state), location.href).href),
    renew: (received: string) => dispatch({ type: 'renew session', data: received }),
    end: endWithOther,
  };
  const leavePage = joinPage(screen);

  /** The server has refused the session, or there is none: the host hears that it has to sign the person in. */
  function endSession() {
    if (hasEnded || state.appError === SESSION_ENDED) return;
    // Before the host hears of it: it may open the sign-in at once, and that call starts a new session only when this
    // one is marked as ended.
    if (initialState.needsSession) dispatch({ type: 'set app error', data: SESSION_ENDED });
    if (state.sessionId) shareEnd(state.sessionId, screen);
    dispatchIntegrationEvent(INTEGRATION_EVENTS.global.on401);
    forgetPerson();
  }

  /** Another screen of the page has had the same session refused, and has told the host. */
  function endWithOther() {
    if (initialState.needsSession) dispatch({ type: 'set app error', data: SESSION_ENDED });
    forgetPerson();
  }

  function forgetPerson() {
    forgetStoredSession(state);
    const { apiPath, isApiPathTried } = state;
    clearAppState();
    // While somebody looks at a company with an address of its own, the end of their old session doesn't lead them away
    // from it.
    if (isApiPathTried) dispatch({ type: 'set api path', data: apiPath });
  }

  function processLoginResponse(response: LoginResponse) {
    dispatch(
      { type: 'set profile', data: response },
      { type: 'set enterprise data', data: response.enterprise ?? undefined },
      { type: 'set employments', data: response.userAccountQueryResponse?.employments },
    );
  }

  async function loadMainData(force = false) {
    // Without a session the server would refuse the call, and the host would hear that a session has ended.
    if (!state.sessionId) return;
    const load = ++mainLoad;
    const isProfileMissing = !state.profile || !state.enterpriseData;
    markPerformance('Start loading main data');
    if ((isProfileMissing || force) && initialState.needsProfileInfo) {
      askForBusinessEarly();
      const changesBefore = profileChanges;
      const response = await relogin(api);
      if (load !== mainLoad) return;
      // What the person has changed meanwhile may be missing in the answer.
      if (profileChanges !== changesBefore) return loadMainData(true);
      markPerformance('Relogin loaded');
      processLoginResponse(response);
    }
    if (!initialState.needsBusinessInfo) return;
    const businessId = findLocationId(state);
    const isLocationNamed = findLocationId(initialState);
    // On the sign-in's own screen, somebody new may have no job yet, and so no location. One that the host has named
    // was forgotten with the person before.
    if (!businessId && (isLocationNamed || !initialState.needsSession)) return;
    if (!businessId) throw reportMissingLocation();
    // Not awaited: callers wait for the person only.
    loadBusiness(businessId);
  }

  function reportMissingLocation() {
    const error = new Error('The host has named no location');
    reportException(error);
    dispatch({ type: 'set app error', data: LOCATION_MISSING });
    return error;
  }

  async function loadBusiness(businessId: string) {
    if (state.appError === LOCATION_MISSING) dispatch({ type: 'set app error', data: false });
    const load = ++businessLoad;
    markPerformance('Business: start loading');
    const placeholder = { ...initialState.business, businessId };
    // When the current business only loads anew, the screen keeps its time zone and its currency meanwhile.
    if (!state.businessLoaded || state.business?.businessId !== businessId) {
      dispatch(
        { type: 'set businessLoaded', data: false },
        { type: 'set business', data: placeholder },
        { type: 'set locationId', data: businessId },
      );
    }
    try {
      const isPassed = isBusinessPassed(initialState, businessId);
      const business = isPassed ? placeholder : await fetchBusiness(api, businessId);
      if (load !== businessLoad) return;
      dispatch({ type: 'set business', data: business });
      await applyCalendar(business);
      if (load !== businessLoad) return;
      dispatch(
        { type: 'set locationId', data: business.businessId },
        { type: 'set businessLoaded', data: true },
      );
      // The error may say that the location before this one failed to load.
      const isPersonKnown = state.profile || !initialState.needsProfileInfo;
      if (state.appError === true && isPersonKnown) dispatch({ type: 'set app error', data: false });
      markPerformance('Business: loaded');
    } catch {
      if (load === businessLoad) showFailure();
    }
  }

  /** Asks for the business together with the person, instead of after them. */
  function askForBusinessEarly() {
    const businessId = findLocationId(state);
    if (!businessId || !initialState.needsBusinessInfo || isBusinessPassed(initialState, businessId)) return;
    ask(buildBusinessPath(businessId));
  }

  /**
   * Sends a GET that the screen will send once its code is there, and then finds answered. Never fails, and sends
   * nothing when the screen has ended, or an error covers it.
   */
  async function ask(path: string, headers?: CallHeaders) {
    const needsSession = headers?.sessionId !== '';
    if (hasEnded || state.appError || (needsSession && !state.sessionId)) return;
    const sessionHeaders = buildSessionHeaders({ ...state, locationId: findLocationId(state) });
    return askEarly(getApiBase(state) + path, applyHeaders(sessionHeaders, headers), clients.calls);
  }

  /** Covers a screen whose main data has not come. Where the REST client has covered it, its message says more. */
  function showFailure() {
    if (state.sessionId && !state.appError) dispatch({ type: 'set app error', data: true });
  }

  /**
   * Loads the main data, and covers the screen when that fails: unless somebody else has signed in meanwhile, whom the
   * failure says nothing about.
   */
  async function loadOrSay(force?: boolean) {
    const signIn = signIns;
    await loadMainData(force).catch(() => signIn === signIns && showFailure());
  }

  function setSessionId(sessionId: string) {
    const isNew = sessionId !== state.sessionId;
    if (isNew) answers.clear();
    dispatch({ type: 'set sessionId', data: sessionId });
    if (isNew) signIns++;
    if (!isNew || !sessionId) return;
    keepApiPath();
    startLoading();
  }

  /** Loads the person and the business. A screen that needs a session and has none says so, and the host hears it. */
  async function startLoading() {
    if (hasEnded) return;
    if (state.sessionId) await loadOrSay();
    else if (initialState.needsBusinessInfo) endSession();
  }

  function clearAppState(options?: { keepEnterpriseInfo?: boolean }) {
    dropLoads();
    answers.clear();
    if (state.sessionId) forgetRenewalsTo(state.sessionId);
    if (!options?.keepEnterpriseInfo) forgetHome(state.home);
    dispatch({ type: 'clear app state', data: options });
  }

  function setApiPath(apiPath?: string) {
    if (apiPath && !isSafeApiPath(apiPath, initialState.apiPath))
      throw new Error('The API may not be at this address');
    dispatch({ type: 'set api path', data: apiPath && isAtHome(apiPath) ? undefined : apiPath });
    if (!apiPath && !state.sessionId) leaveHome();
  }

  /**
   * Whether the person's calls go to this address anyway. Most companies share one server: whoever looks for another
   * employer there is still signed in.
   */
  function isAtHome(apiPath: string) {
    const { home } = state;
    return isSameAddress(getApiBase({ apiPath }), getApiBase({ apiPath: initialState.apiPath, home }));
  }

  /** Forgets the address of the last sign-in: nobody is signed in there now, and the next company may be anywhere. */
  function leaveHome() {
    forgetHome(state.home);
    dispatch({ type: 'set home', data: undefined });
  }

  function keepApiPath() {
    const apiPath = state.isApiPathTried ? state.apiPath : state.home?.apiPath;
    if (apiPath) dispatch({ type: 'set home', data: keepHome(apiPath) });
  }

  function dropLoads() {
    mainLoad++;
    businessLoad++;
  }

  /**
   * Loads the main data anew and uncovers the screen. Fails, and leaves it covered, when the person can't be loaded.
   */
  async function refresh() {
    await loadMainData(true);
    dispatch({ type: 'set app error', data: false });
  }

  const stopListening = listenToEvents({
    'global:reinit': () => loadOrSay(true),
    'global:businessChanged'({ businessId, upperfieldLabel }) {
      if (businessId && state.sessionId) loadBusiness(businessId);
      dispatch({ type: 'set organizationLevelName', data: upperfieldLabel });
    },
  });

  return {
    ...clients,
    askEarly: ask,
    answers,
    getState,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    dispatch,
    startLoading,
    loadMainData,
    refresh,
    processLoginResponse,
    setSessionId,
    setApiPath,
    keepApiPath,
    clearAppState,
    /** For when the screen is taken down: answers that come later change nothing. */
    end() {
      hasEnded = true;
      dropLoads();
      leavePage();
      stopListening();
      listeners.clear();
    },
  };
}
