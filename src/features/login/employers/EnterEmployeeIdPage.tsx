import { useState } from 'react';
import { Navigate } from 'react-router';
import { useHasSession } from '../../../core/session/AppContext';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { LoginRoutes } from '../context/LoginRoutes';
import { AppLogoOnPhone } from '../layout/AppLogoOnPhone';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { SkipForNowLink } from '../shared/accountFields/SkipForNowLink';
import { EmailMatchFlowPage } from './EmailMatchFlowPage';
import { EmployeeIdForm } from './EmployeeIdForm';
import { useNewEmployer } from './useNewEmployer';

/** Proves to a further employer who somebody is, and waits until it agrees. */
export function EnterEmployeeIdPage() {
  const hasSession = useHasSession();
  const employer = useNewEmployer();
  const leave = useLeaveLoginApp();
  const { canSkip } = useRouteState<{ canSkip: boolean }>();
  const [hasAsked, setHasAsked] = useState(false);
  if (!hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  if (!employer) return <Navigate to={LoginRoutes.AddEmployment} replace />;
  return (
    <AuthPageLayout onBack={() => leave()}>
      <AuthPageContent>
        <AppLogoOnPhone />
        {hasAsked ? (
          <EmailMatchFlowPage employer={employer} />
        ) : (
          <EmployeeIdForm employer={employer} onAsked={() => setHasAsked(true)} />
        )}
        {canSkip && <SkipForNowLink />}
      </AuthPageContent>
    </AuthPageLayout>
  );
}
