/*
 * Maps the routes of e-mail verification to loaders that import their page on demand. VerifyEmail
 * and VerifyIdpEmail load the same module and differ only in the export they take from it.
 */
import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** Confirms an e-mail address. */
export const verificationPages: LoginPages = {
  [LoginRoutes.VerifyEmail]: async () => (await import('./VerifyEmailPage')).VerifyEmailPage,
  [LoginRoutes.VerifyIdpEmail]: async () => (await import('./VerifyEmailPage')).VerifyIdpEmailPage,
  [LoginRoutes.ProcessEmailVerification]: async () =>
    (await import('./ProcessEmailVerificationPage')).ProcessEmailVerificationPage,
  [LoginRoutes.VerifyEmailByCode]: async () =>
    (await import('./VerifyEmailByCodePage')).VerifyEmailByCodePage,
};
