import { matchPath } from 'react-router';
import { ForgotLoginInfoRoutes } from './LoginRoutes';

/** The code that the link of an e-mail has put into the address, behind the page's own path. */
export const findResetCode = (pathname: string) =>
  matchPath(`${ForgotLoginInfoRoutes.EnterResetCode}/:resetCode`, pathname)?.params.resetCode;
