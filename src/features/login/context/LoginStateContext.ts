/*
 * Gives components access to the state of the sign-in app and to the actions that change it.
 * `LoginStateProvider` supplies both; the hooks here read single fields or write them through
 * `update`. All of them subscribe to the whole context, so even a component that only sets a field
 * draws again at every change of state.
 */
import { createContext, useContext } from 'react';
import type { LoginState } from './LoginState';

interface LoginStateContextValue {
  state: LoginState;
  update: (change: Partial<LoginState>) => void;
  /** Forgets who was about to sign in. */
  reset: (isEnterpriseKept: boolean) => void;
  /** Has the client forget the session of a sign-in that was not completed: the next person's calls would carry it. */
  leaveAttempt: () => void;
}

/**
 * Without a provider the state is empty and the actions do nothing, so the hooks don't throw
 * there.
 */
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

/**
 * The setter from `useSetField('isLoggingIn')`, called with true, runs `update({ isLoggingIn: true
 * })`, which the provider merges into the latest state. It is a new function at each render,
 * unlike `update` itself.
 */
function useSetField<Field extends keyof LoginState>(field: Field) {
  const { update } = useLoginStateContext();
  return (value: LoginState[Field]) => update({ [field]: value });
}
