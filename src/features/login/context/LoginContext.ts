import { createContext, useContext } from 'react';
import type { ApiClient } from '../../../core/rest/ApiClient';
import { useAppContext } from '../../../core/session/AppContext';
import type { LoginState } from './LoginState';

interface LoginContextValue {
  state: LoginState;
  update: (change: Partial<LoginState>) => void;
  /** Forgets who was about to sign in. */
  reset: (isEnterpriseKept: boolean) => void;
  api?: ApiClient;
}

export const LoginContext = createContext<LoginContextValue>({
  state: {},
  update: () => {},
  reset: () => {},
});

export const useLoginContext = () => useContext(LoginContext);

/**
 * The client of the sign-in pages. The screen's own would cover the page when there is no connection, and take over
 * the session of an answer before its person is known. Outside the sign-in app this is the screen's own.
 */
export function useSignInApi() {
  const { api } = useAppContext();
  return useLoginContext().api ?? api;
}
