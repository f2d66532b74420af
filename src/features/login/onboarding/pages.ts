/*
 * Maps onboarding routes to functions that import their page when called, so its code isn't loaded
 * up front.
 */
import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** Pages that lead a new worker through the product. */
export const onboardingPages: LoginPages = {
  // The parameter is optional: the path without a feature leads here too.
  [`${LoginRoutes.FeatureEnablement}/:featureType?`]: async () =>
    (await import('./FeatureEnablementPage')).FeatureEnablementPage,
  [LoginRoutes.NotificationCenter]: async () =>
    (await import('./NotificationCenterPage')).NotificationCenterPage,
  [LoginRoutes.OnboardingSuccess]: async () =>
    (await import('./OnboardingSuccessPage')).OnboardingSuccessPage,
};
