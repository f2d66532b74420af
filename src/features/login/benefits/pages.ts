/*
 * Maps the paths of the benefit pages to functions that import them on demand, so that a page's
 * code isn't fetched before somebody opens it.
 */
import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** Pages that say what Tavrin is good for. */
export const benefitsPages: LoginPages = {
  [LoginRoutes.TosDeclined]: async () => (await import('./TosDeclinedPage')).TosDeclinedPage,
  [LoginRoutes.ProductTour]: async () => (await import('./ProductTourPage')).ProductTourPage,
  [LoginRoutes.OnboardingDone]: async () => (await import('./OnboardingDonePage')).OnboardingDonePage,
};
