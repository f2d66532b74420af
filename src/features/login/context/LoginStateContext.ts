import { createContext, useContext } from 'react';
import type { ApiClient } from '../../../core/rest/ApiClient';
import { useAppContext } from '../../../core/session/AppContext';
import type { LoginState } from './LoginState';

interface LoginStateContextValue {
  state: LoginState;
  update: (change: Partial<LoginState>) => void;
  /** Forgets who was about to sign in. */
  reset: (isEnterpriseKept: boolean) => void;
  /** Has `api` forget the session of a sign-in that was not completed: the next person's calls would carry it. */
  leaveAttempt: () => void;
  api?: ApiClient;
}

export const LoginStateContext = createContext<LoginStateContextValue>({
  state: {},
  update: () => {},
  reset: () => {},
  leaveAttempt: () => {},
});

export const useLoginStateContext = () => useContext(LoginStateContext);
export const useLoginState = () => useLoginStateContext().state;
export const useEnterpriseProfile = () => useLoginState().enterpriseProfile;
export const useIdentityProviderUserInfo = () => useLoginState().identityProviderUserInfo;
export const useIsEmailUpdatingProgress = () => useLoginState().isEmailUpdatingProgress ?? false;

export const useSetIsLoggingIn = () => useSetField('isLoggingIn');
export const useSetIsIdpSignInInProgress = () => useSetField('isIdpSignInInProgress');
export const useSetIsEmailUpdatingProgress = () => useSetField('isEmailUpdatingProgress');
export const useSetCompanyIdentifier = () => useSetField('companyIdentifier');

function useSetField<Field extends keyof LoginState>(field: Field) {
  const { update } = useLoginStateContext();
  return (value: LoginState[Field]) => update({ [field]: value });
}

/**
 * The client of the sign-in pages. The screen's own would cover the page when there is no connection, and take over
 * the session of an answer before its person is known. Outside the sign-in app this is the screen's own that
 * covers nothing either.
 */
export function useSignInApi() {
  const { quietApi } = useAppContext();
  return useLoginStateContext().api ?? quietApi;
}
