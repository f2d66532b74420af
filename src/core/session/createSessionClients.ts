import { createApiClient } from '../rest/createApiClient';
import { CONNECTION_LOST } from './appErrors';
import type { AppStateAction } from './appStateReducer';
import { findLocationId } from './findLocationId';
import { hasMainData } from './hasMainData';
import type { AppState } from './sessionRecords';
import { trackConnection } from './trackConnection';

interface SessionHandle {
  getState: () => AppState;
  dispatch: (action: AppStateAction) => void;
  /** Begins a session of somebody who has just signed in. */
  setSessionId: (sessionId: string) => void;
  endSession: () => void;
  t: (key: string) => string;
}

/**
 * The REST clients of a screen. What an answer says about the session or the connection counts for both, and for the
 * store.
 */
export function createSessionClients({ getState, dispatch, t, ...session }: SessionHandle) {
  const connection = trackConnection();
  const waiting = new Set<() => void>();

  function coverWithError(message: string, sentAt: number) {
    connection.lose(sentAt);
    dispatch({ type: 'set app error', data: message });
  }

  function noteLostCall() {
    connection.lose();
    if (!getState().isOffline) dispatch({ type: 'set offline', data: true });
  }

  function noteConnection(sentAt: number) {
    for (const goOn of waiting) goOn();
    waiting.clear();
    if (!connection.isBack(sentAt)) return;
    const { isOffline, appError } = getState();
    if (isOffline) dispatch({ type: 'set offline', data: false });
    // Without its main data there is no screen to uncover: a refresh has to load that first.
    if (appError === CONNECTION_LOST && hasMainData(getState())) {
      dispatch({ type: 'set app error', data: false });
    }
  }

  /** Ends the session that the server has refused, unless the screen has another one by now, or none. */
  function refuse(sessionId: string) {
    if (sessionId && sessionId === getState().sessionId) session.endSession();
  }

  const createClient = (setAppError: (message: string, sentAt: number) => void) =>
    createApiClient(() => ({ ...getState(), locationId: findLocationId(getState()) }), {
      on401: refuse,
      onSessionIdReceived(received) {
        // On the sign-in's own screen, this may be the session of somebody who has yet to enter a one-time code.
        if (getState().needsSession) session.setSessionId(received);
      },
      onAnswer: noteConnection,
      setAppError,
      t,
    });

  return {
    api: createClient(coverWithError),
    /** As `api`, for calls that nobody waits for: a failure, also of the connection, shows nothing. */
    quietApi: createClient(connection.noteSilence),
    isCutOff: connection.isCutOff,
    /** Resolves with the next answer to any call. */
    whenAnswered: () => new Promise<void>((resolve) => waiting.add(resolve)),
    /** For the store, which sends its calls itself. */
    calls: { refuse, noteConnection, noteLostCall },
  };
}
