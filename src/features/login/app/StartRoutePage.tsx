import { Navigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useHasSession } from '../../../core/session/AppContext';
import { LoginRoutes } from '../context/LoginRoutes';
import { PageProgress } from '../layout/PageProgress';
import { useLogout } from '../session/useLogout';
import { useOnceWhen } from '../session/useOnceWhen';
import { usePostLoginChecks } from '../session/usePostLoginChecks';

/** Where the host enters: on with the session that there is, else to the login page, with nothing left of anyone. */
export function StartRoutePage() {
  const hasSession = useHasSession();
  const logOut = useLogout();
  usePageTitle('');
  usePostLoginChecks();
  useOnceWhen(true, () => {
    if (!hasSession) logOut();
  });
  return hasSession ? <PageProgress /> : <Navigate to={LoginRoutes.Login} replace />;
}
