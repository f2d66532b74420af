import { createContext, useContext } from 'react';
import type { ApiClient } from '../../../core/rest/ApiClient';
import { useAppContext } from '../../../core/session/AppContext';

/** The sign-in app brings its own client here. */
export const SignInApiContext = createContext<ApiClient | undefined>(undefined);

/**
 * The client of the sign-in pages. The screen's own would cover the page when there is no connection, and take over the
 * session of an answer before its person is known. Outside the sign-in app this is `quietApi`, which covers nothing
 * either.
 */
export function useSignInApi() {
  const { quietApi } = useAppContext();
  return useContext(SignInApiContext) ?? quietApi;
}
