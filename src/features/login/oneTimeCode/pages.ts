/*
 * Maps the routes around one-time codes to functions that import their page when called, so a
 * page's code loads only once it is asked for.
 */
import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

export const oneTimeCodePages: LoginPages = {
  [LoginRoutes.TwoFactorAuthentication]: async () => (await import('./NewDevicePage')).NewDevicePage,
  [LoginRoutes.TwoFactorAuthenticationNew]: async () =>
    (await import('./TwoFactorAuthenticationNewPage')).TwoFactorAuthenticationNewPage,
  [LoginRoutes.EnterVerificationCode]: async () =>
    (await import('./EnterVerificationCodePage')).EnterVerificationCodePage,
};
