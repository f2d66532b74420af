/*
 * Merges the page tables of the login features into a single map from route to page loader. If two
 * tables named the same route, the one spread later would win without a warning, so a route should
 * stand in one table only.
 */
import { benefitsPages } from './benefits/pages';
import type { LoginPages } from './context/LoginPages';
import { LoginRoutes } from './context/LoginRoutes';
import { employerPages } from './employers/pages';
import { helpPages } from './help/pages';
import { instantPayPages } from './instantPay/pages';
import { onboardingPages } from './onboarding/pages';
import { oneTimeCodePages } from './oneTimeCode/pages';
import { profileSetupPages } from './profileSetup/pages';
import { recoveryPages } from './recovery/pages';
import { signUpPages } from './signUp/pages';
import { termsPages } from './terms/pages';
import { verificationPages } from './verification/pages';

/** All but the start and the login page, which nearly everybody opens. */
export const loginPages: LoginPages = {
  ...recoveryPages,
  ...helpPages,
  ...oneTimeCodePages,
  ...signUpPages,
  ...verificationPages,
  ...benefitsPages,
  ...termsPages,
  ...employerPages,
  ...profileSetupPages,
  ...onboardingPages,
  ...instantPayPages,
  // Stands after the spreads, so it would win over an entry of the same route in them.
  [LoginRoutes.SsoSignIn]: async () => (await import('./enterprise/SsoSignInPage')).SsoSignInPage,
};
