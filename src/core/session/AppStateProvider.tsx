/*
 * Hands the state and the actions of one session to the components below it, through `AppContext`.
 * The state comes from the session's store, and each change of it draws the readers of the context
 * anew. The actions are built once per session: some are the session's own functions, the others
 * wrap a `dispatch`.
 */
import { type ReactNode, useMemo, useSyncExternalStore } from 'react';
import { AppContext, type AppContextValue } from './AppContext';
import { CONNECTION_LOST } from './appErrors';
import type { Session } from './createSession';

export function AppStateProvider({ session, children }: { session: Session; children: ReactNode }) {
  const appState = useSyncExternalStore(session.subscribe, session.getState);
  // Kept apart from the state, so that functions such as `setProfile` stay the same from drawing
  // to drawing and effects can depend on them.
  const actions = useMemo(() => buildActions(session), [session]);
  // Not part of the store: a change of `dir` gets noticed at the next drawing, not by itself.
  const isRTL = document.body.dir === 'rtl';
  const value = useMemo<AppContextValue>(
    () => ({
      ...actions,
      appState,
      isConsole: appState.themeName === 'console',
      isRTL,
      // Until the profile is there, each permission counts as missing.
      hasPermission: (name) => appState.profile?.permissionNames.includes(name) ?? false,
    }),
    [actions, appState, isRTL],
  );
  return <AppContext value={value}>{children}</AppContext>;
}

/**
 * Has no state in it: `appState` and what is derived from it are added in the provider.
 */
function buildActions({ dispatch, ...session }: Session) {
  return {
    api: session.api,
    quietApi: session.quietApi,
    whenAnswered: session.whenAnswered,
    isCutOff: session.isCutOff,
    noteLostCall: session.calls.noteLostCall,
    noteAnswer: session.calls.noteConnection,
    answers: session.answers,
    getAppState: session.getState,
    loadMainData: session.loadMainData,
    processLoginResponse: session.processLoginResponse,
    setSessionId: session.setSessionId,
    setApiPath: session.setApiPath,
    keepApiPath: session.keepApiPath,
    clearAppState: session.clearAppState,
    endSession: session.calls.refuse,
    setAppError(data) {
      // Otherwise the answer to any other call would uncover the screen, which would load, fail and be covered again,
      // without end.
      if (data === CONNECTION_LOST) session.calls.noteLostCall();
      dispatch({ type: 'set app error', data });
    },
    setProfile: (data) => dispatch({ type: 'set profile', data }),
    updateProfile: (data) => dispatch({ type: 'update profile', data }),
    setBusinessId: (data) => dispatch({ type: 'set locationId', data }),
    setBusiness: (data) => dispatch({ type: 'set business', data }),
    setEnterpriseId: (data) => dispatch({ type: 'set enterprise id', data }),
  } satisfies Partial<AppContextValue>;
}
