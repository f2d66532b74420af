import { createApiClient } from '../rest/createApiClient';
import { trackSession } from '../rest/trackSession';
import { CONNECTION_LOST } from './appErrors';
import type { AppStateAction } from './appStateReducer';
import type { AppState } from './sessionRecords';

interface SessionHandle {
  getState: () => AppState;
  getLocationId: () => string | undefined;
  dispatch: (action: AppStateAction) => void;
  /** Begins a session of somebody who has just signed in. */
  setSessionId: (sessionId: string) => void;
  endSession: () => void;
  t: (key: string) => string;
}

/** The ways from a screen to the API. What an answer says about the session or the connection counts for all of them. */
export function createSessionClients({ getState, dispatch, t, ...session }: SessionHandle) {
  const tracked = trackSession(() => getState().sessionId);
  let connectionLostAt = 0;

  function coverWithError(message: string) {
    connectionLostAt = Date.now();
    dispatch({ type: 'set app error', data: message });
  }

  /** A call that was under way when the connection went proves nothing. */
  function noteConnection(sentAt: number) {
    const { appError, needsBusinessInfo, needsProfileInfo, businessLoaded, profile } = getState();
    // Else the screen's own data are still missing, and a refresh has to bring them.
    const isComplete = (businessLoaded || !needsBusinessInfo) && (profile || !needsProfileInfo);
    const isBack = appError === CONNECTION_LOST && sentAt > connectionLostAt;
    if (isBack && isComplete) dispatch({ type: 'set app error', data: false });
  }

  const createClient = (setAppError?: (message: string) => void) =>
    createApiClient(
      () => ({ ...getState(), locationId: session.getLocationId() }),
      {
        on401: session.endSession,
        // The server renews a session now and then; it stays the same person's, and nothing needs to load again.
        onSessionIdReceived(sessionId) {
          if (getState().sessionId) dispatch({ type: 'renew session', data: sessionId });
          else session.setSessionId(sessionId);
        },
        onAnswer: noteConnection,
        setAppError,
        t,
      },
      tracked,
    );

  return {
    api: createClient(coverWithError),
    /** As `api`, for what nobody waits for: a failure, also of the connection, shows nothing. */
    quietApi: createClient(),
    /** For those who send calls of their own. */
    calls: {
      isHashRenewed: tracked.isHashRenewed,
      isOutdated: tracked.isOutdated,
      renew(sent: string, received: string) {
        // While nobody is signed in, an answer may name the session of somebody who still has to pass a test.
        if (sent && tracked.renew(sent, received)) dispatch({ type: 'renew session', data: received });
      },
      /** The server has refused this session. That changes nothing when another one counts by now, or none. */
      refuse(sent: string) {
        if (tracked.isCurrent(sent)) session.endSession();
      },
      noteConnection,
    },
  };
}
