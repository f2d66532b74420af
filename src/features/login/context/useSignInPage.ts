import { useHasSession } from '../../../core/session/AppContext';
import { LoginRoutes } from './LoginRoutes';

/**
 * Where somebody signs in with their personal profile. Whoever is here with a session adds the profile to that: the login
 * page would hand them back to the app without it.
 */
export const useSignInPage = () =>
  useHasSession() ? LoginRoutes.MergeSsoAndTavrinProfiles : LoginRoutes.Login;
