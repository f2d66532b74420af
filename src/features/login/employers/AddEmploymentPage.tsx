/*
 * Wraps the company search for people who already have a job: it refuses an employer they work for
 * and passes a new one on to the page for the employee id. Without a session it leads to the login
 * page, and with an employer already chosen it skips the search.
 */
import { Navigate, useLocation, useNavigate } from 'react-router';
import { useAppState, useHasSession } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { LoginRoutes } from '../context/LoginRoutes';
import { FindEnterprisePage } from '../enterprise/FindEnterprisePage';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { findEmployment } from './findEmployment';
import { useNewEmployer } from './useNewEmployer';

/** Somebody who has signed in names a further employer. */
export function AddEmploymentPage() {
  const { t } = useTexts('onboard');
  const { employments } = useAppState();
  const hasSession = useHasSession();
  const employer = useNewEmployer();
  const { state } = useLocation();
  const { canSkip } = useRouteState<{ canSkip: boolean }>();
  const navigate = useNavigate();
  const leave = useLeaveLoginApp();
  if (!hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  // Replaces the entry in the history, so that going back doesn't land here and get sent forward
  // again. The route state travels along for the next page.
  if (employer) return <Navigate to={LoginRoutes.EnterEmployeeId} replace state={state} />;
  return (
    <FindEnterprisePage
      canSkip={canSkip}
      storeSelectedEnterprise={false}
      enterpriseProfileValidator={(name) =>
        findEmployment(employments, name) && t('active-engagement-already-present')
      }
      onNext={() => navigate(LoginRoutes.EnterEmployeeId, { state })}
      onBack={() => leave()}
    />
  );
}
