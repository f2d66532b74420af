/*
 * Maps each route to a function that imports its page on demand, so this map pulls in no page code
 * by itself. The pages are named exports, which is why each function picks the component out of
 * the loaded module.
 */
import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** For people who have signed in, but whose personal profile is not complete. */
export const profileSetupPages: LoginPages = {
  [LoginRoutes.SetupTavrinProfile]: async () =>
    (await import('./SetupTavrinProfilePage')).SetupTavrinProfilePage,
  [LoginRoutes.EnhanceTavrinProfile]: async () =>
    (await import('./TavrinProfileEnhancementPage')).TavrinProfileEnhancementPage,
  [LoginRoutes.MergeSsoAndTavrinProfiles]: async () =>
    (await import('./MergeSsoAndTavrinProfilesPage')).MergeSsoAndTavrinProfilesPage,
  [LoginRoutes.EditProfile]: async () => (await import('./EditProfilePage')).EditProfilePage,
  [LoginRoutes.CreateProfileWithIdentityProvider]: async () =>
    (await import('./CreateProfileWithIdpPage')).CreateProfileWithIdpPage,
};
