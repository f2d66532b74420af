/*
 * Maps the recovery routes to functions that load their pages. Each page is imported when its
 * function is called, which keeps it out of the code loaded at the start, and the function hands
 * back the component itself and not the module.
 */
import type { LoginPages } from '../context/LoginPages';
import { ForgotLoginInfoRoutes, LoginRoutes } from '../context/LoginRoutes';

/** For people who can't get in with what they know or have at hand. */
export const recoveryPages: LoginPages = {
  [ForgotLoginInfoRoutes.Main]: async () => (await import('./ForgotLoginInfoPage')).ForgotLoginInfoPage,
  [ForgotLoginInfoRoutes.LogInWithYourIdentifyProvider]: async () =>
    (await import('./LogInWithIdentityProviderPage')).LogInWithIdentityProviderPage,
  [ForgotLoginInfoRoutes.EnterResetCode]: async () =>
    (await import('./EnterResetCodePage')).EnterResetCodePage,
  [ForgotLoginInfoRoutes.ResetPassword]: async () => (await import('./ResetPasswordPage')).ResetPasswordPage,
  [ForgotLoginInfoRoutes.Success]: async () =>
    (await import('./LoginInfoRestoredPage')).LoginInfoRestoredPage,
  // Filed under `LoginRoutes` because it interrupts a sign-in and doesn't begin at the
  // forgotten-login form.
  [LoginRoutes.PasswordExpired]: async () => (await import('./PasswordExpiredPage')).PasswordExpiredPage,
};
