import type { LoginPages } from '../context/LoginPages';
import { LoginRoutes } from '../context/LoginRoutes';

/** For people who work for more than one company. */
export const employerPages: LoginPages = {
  [LoginRoutes.AddEmployment]: async () => (await import('./AddEmploymentPage')).AddEmploymentPage,
  [LoginRoutes.EnterEmployeeId]: async () => (await import('./EnterEmployeeIdPage')).EnterEmployeeIdPage,
};
