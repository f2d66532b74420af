import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** From the search for a company to a confirmed address. */
export const signUpPages: LoginPages = {
  [LoginRoutes.FindEnterprise]: async () => (await import('./FindEmployerPage')).FindEmployerPage,
  [LoginRoutes.FindEnterpriseForIdentityProviderLogin]: async () =>
    (await import('./FindIdpEmployerPage')).FindIdpEmployerPage,
  [LoginRoutes.TavrinProfileAdvert]: async () =>
    (await import('./TavrinProfileAdvertPage')).TavrinProfileAdvertPage,
  [LoginRoutes.CreateProfile]: async () => (await import('./CreateAccountPage')).CreateAccountPage,
  [LoginRoutes.TermsOfService]: async () => (await import('../terms/SignUpTermsPage')).SignUpTermsPage,
  [LoginRoutes.TosInIdentifyProviderLogin]: async () => (await import('../terms/IdpTermsPage')).IdpTermsPage,
  [LoginRoutes.TosDeclined]: async () => (await import('../benefits/TosDeclinedPage')).TosDeclinedPage,
  [LoginRoutes.ProductTour]: async () => (await import('../benefits/ProductTourPage')).ProductTourPage,
  [LoginRoutes.OnboardingDone]: async () =>
    (await import('../benefits/OnboardingDonePage')).OnboardingDonePage,
  [LoginRoutes.VerifyEmail]: async () => (await import('../verification/VerifyEmailPage')).VerifyEmailPage,
  [LoginRoutes.VerifyIdpEmail]: async () =>
    (await import('../verification/VerifyEmailPage')).VerifyIdpEmailPage,
  [LoginRoutes.ProcessEmailVerification]: async () =>
    (await import('../verification/ProcessEmailVerificationPage')).ProcessEmailVerificationPage,
  [LoginRoutes.VerifyEmailByCode]: async () =>
    (await import('../verification/VerifyEmailByCodePage')).VerifyEmailByCodePage,
};
