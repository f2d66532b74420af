import { Navigate } from 'react-router';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useHasSession } from '../../../core/session/AppContext';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { PageProgress } from '../layout/PageProgress';
import { useLogout } from '../session/useLogout';
import { useOnceWhen } from '../session/useOnceWhen';
import { usePostLoginChecks } from '../session/usePostLoginChecks';
import { PageOnDemand } from './PageOnDemand';

const loadWelcomePage = async () => (await import('../enterprise/WelcomePage')).WelcomePage;

/**
 * The first page. With a session it leads on to the app. Without one it forgets whoever was here, and leads to the
 * company's login form or the search for a company.
 */
export function StartRoutePage() {
  const hasSession = useHasSession();
  const { urlEnterpriseName } = useLoginState();
  const logOut = useLogout();
  usePageTitle('');
  usePostLoginChecks();
  useOnceWhen(true, () => {
    if (!hasSession) logOut();
  });
  if (hasSession) return <PageProgress />;
  if (urlEnterpriseName) return <Navigate to={LoginRoutes.Login} replace />;
  return <PageOnDemand load={loadWelcomePage} />;
}
