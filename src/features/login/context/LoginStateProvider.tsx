import { type ReactNode, useMemo, useState } from 'react';
import { createApiClient } from '../../../core/rest/createApiClient';
import { useAppContext } from '../../../core/session/AppContext';
import { appKeyValueStore2 } from '../../../core/storage/keyValueStores';
import { StorageKey } from '../../../core/vocabulary/StorageKey';
import { i18n } from '../../../i18n/i18n';
import { SignInApiContext } from '../../person/shared/signInApi';
import { forgetPerson, type LoginState } from './LoginState';
import { LoginStateContext } from './LoginStateContext';

export function LoginStateProvider({ children }: { children: ReactNode }) {
  const { getAppState, renewSession, endSession } = useAppContext();
  const [state, setState] = useState<LoginState>({});
  const createClient = () =>
    createApiClient(getAppState, {
      t: i18n.t,
      // Answers may have renewed it for this client alone.
      on401: () => endSession(getAppState().sessionId ?? ''),
      // Before a sign-in is complete, an answer may name the session of somebody who still has to pass a test.
      onSessionIdReceived(sessionId) {
        const current = getAppState().sessionId;
        if (!current) return;
        renewSession(current, sessionId);
        appKeyValueStore2.set(StorageKey.AuthToken, sessionId);
      },
    });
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
