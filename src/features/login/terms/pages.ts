/*
 * Maps the routes of the terms of service to loaders that import a page's module only when called,
 * so its code isn't needed before then.
 */
import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** The terms of service: agreed to, declined, or changed. */
export const termsPages: LoginPages = {
  [LoginRoutes.TermsOfService]: async () => (await import('./SignUpTermsPage')).SignUpTermsPage,
  [LoginRoutes.TosInIdentifyProviderLogin]: async () => (await import('./IdpTermsPage')).IdpTermsPage,
  [LoginRoutes.UpdatedTermsOfService]: async () => (await import('./UpdatedTermsPage')).UpdatedTermsPage,
};
