import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** For people who can't get in with what they know or have at hand. */
export const recoveryPages: LoginPages = {
  [LoginRoutes.PasswordExpired]: async () => (await import('./haltedPages')).PasswordExpiredPage,
  [LoginRoutes.TwoFactorAuthentication]: async () =>
    (await import('./haltedPages')).TwoFactorAuthenticationPage,
  [LoginRoutes.VerifyEmail]: async () => (await import('./haltedPages')).VerifyEmailPage,
};
