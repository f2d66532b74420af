/*
 * Ties the help route to its page, whose code is imported only when the loader runs.
 */
import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

export const helpPages: LoginPages = {
  [LoginRoutes.FeedbackForm]: async () => (await import('./FeedbackFormPage')).FeedbackFormPage,
};
