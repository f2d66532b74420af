import { type ReactNode, useMemo, useState } from 'react';
import { createApiClient } from '../../../core/rest/createApiClient';
import { useAppContext } from '../../../core/session/AppContext';
import { i18n } from '../../../i18n/i18n';
import { SignInApiContext } from '../../person/shared/signInApi';
import { forgetPerson, type LoginState } from './LoginState';
import { LoginStateContext } from './LoginStateContext';

export function LoginStateProvider({ children }: { children: ReactNode }) {
  const { getAppState, endSession, noteAnswer, noteLostCall } = useAppContext();
  const [state, setState] = useState<LoginState>({});
  /**
   * The client of the sign-in. A session in an answer signs nobody in yet: its person may have to enter a code first.
   */
  function createClient() {
    let attemptSessionId = '';
    return createApiClient(() => ({ ...getAppState(), attemptSessionId }), {
      t: i18n.t,
      onAnswer: noteAnswer,
      setAppError: noteLostCall,
      on401(refused) {
        // The server has forgotten the session of an attempt, on a page that was open for long: with it, nobody could
        // sign in.
        attemptSessionId = '';
        endSession(refused);
      },
      onSessionIdReceived(sessionId) {
        attemptSessionId = sessionId;
      },
    });
  }
  const [api, setApi] = useState(createClient);
  const [actions] = useState(() => ({
    update: (change: Partial<LoginState>) => setState((current) => ({ ...current, ...change })),
    reset: (isEnterpriseKept: boolean) => setState((current) => forgetPerson(current, isEnterpriseKept)),
    leaveAttempt: () => setApi(createClient),
  }));
  const value = useMemo(() => ({ ...actions, state }), [actions, state]);
  return (
    <SignInApiContext value={api}>
      <LoginStateContext value={value}>{children}</LoginStateContext>
    </SignInApiContext>
  );
}
