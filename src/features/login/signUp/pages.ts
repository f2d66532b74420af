/*
 * Maps each sign-up route to a loader that imports its page when called, so a page's code isn't
 * needed before then. Loaders return the component itself, picked from the module's named exports.
 */
import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** From the search for a company to an account. */
export const signUpPages: LoginPages = {
  [LoginRoutes.FindEnterprise]: async () => (await import('./FindEmployerPage')).FindEmployerPage,
  [LoginRoutes.FindEnterpriseForIdentityProviderLogin]: async () =>
    (await import('./FindIdpEmployerPage')).FindIdpEmployerPage,
  [LoginRoutes.TavrinProfileAdvert]: async () =>
    (await import('./TavrinProfileAdvertPage')).TavrinProfileAdvertPage,
  [LoginRoutes.CreateProfile]: async () => (await import('./CreateAccountPage')).CreateAccountPage,
};
