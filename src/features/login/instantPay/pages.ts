/*
 * Maps three sign-in routes to functions that import their page only when called, so that no
 * page's code is loaded before its route asks for it.
 */
import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** From what instant pay is to its partner's own page. */
export const instantPayPages: LoginPages = {
  [LoginRoutes.RereruzIdaIntroduction]: async () =>
    (await import('./RereruzIdaIntroductionPage')).RereruzIdaIntroductionPage,
  [LoginRoutes.RereruzIdaConnect]: async () =>
    (await import('./RereruzIdaConnectPage')).RereruzIdaConnectPage,
  [LoginRoutes.WagestreamIframe]: async () => (await import('./PartnerPage')).PartnerPage,
};
