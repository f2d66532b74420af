/*
 * Takes the employer chosen in the search and shows either the form that asks it for access or the
 * page that waits for its answer. The flag hasAsked decides between them; it is set by a fresh
 * request or by an earlier one that the server still knows of. Whoever turns out to work there
 * already leaves the login app at once. A missing session or employer leads back to the page that
 * provides it.
 */
import { useState } from 'react';
import { Navigate, useLocation, useNavigate } from 'react-router';
import { useAppContext, useAppState, useHasSession } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import { getEngagementStatus } from '../../person/api/engagementCalls';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import type { EnterpriseProfile } from '../api/enterpriseCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useEnterpriseProfile, useLoginStateContext } from '../context/LoginStateContext';
import { AppLogoOnPhone } from '../layout/AppLogoOnPhone';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { PageProgress } from '../layout/PageProgress';
import { SkipForNowLink } from '../layout/SkipForNowLink';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useOnceWhen } from '../session/useOnceWhen';
import { EmailMatchFlowPage } from './EmailMatchFlowPage';
import { EmployeeIdForm } from './EmployeeIdForm';
import { findEmployment } from './findEmployment';

/** Proves to a further employer who somebody is, and waits until it agrees. */
export function EnterEmployeeIdPage() {
  const hasSession = useHasSession();
  const { profile, employments } = useAppState();
  const employer = useEnterpriseProfile();
  // Stays false while the employments haven't loaded or no employer is chosen, so neither case
  // makes anybody leave.
  const isEmployed = Boolean(findEmployment(employments, employer?.name));
  const leave = useLeaveLoginApp();
  const { canSkip } = useRouteState<{ canSkip: boolean }>();
  const [hasAsked, setHasAsked] = useState(false);
  // The hooks stand above the early returns because React needs them called in the same order on
  // each render.
  useOnceWhen(hasSession && isEmployed, () => leave());
  useFindRequest(employer?.enterpriseId, () => setHasAsked(true));
  if (!hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  // Somebody new may work there already: that is known once their profile has loaded.
  if (!profile || isEmployed) return <PageProgress />;
  // Comes after the check of the profile, so a page that is still loading shows progress first and
  // redirects later.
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
        <AnotherEmployerLink employer={employer} />
        {canSkip && <SkipForNowLink />}
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/** Leads back to the search, also while somebody waits: an employer may never answer. */
function AnotherEmployerLink({ employer }: { employer: EnterpriseProfile }) {
  const { t } = useTexts('auth');
  const { update } = useLoginStateContext();
  const { state } = useLocation();
  const navigate = useNavigate();
  function search() {
    // The employer has to go first: the search page sends anybody who has a new employer straight
    // back here.
    update({ enterpriseProfile: undefined });
    navigate(LoginRoutes.AddEmployment, { replace: true, state });
  }
  return (
    <AuthText as="p" medium>
      <AuthLinkText onClick={search}>{t('not-x', { companyName: employer.displayName })}</AuthLinkText>
    </AuthText>
  );
}

/**
 * Finds a request that the person has sent before: they left for the link in their inbox, and the app has closed the
 * page.
 */
function useFindRequest(enterpriseId: string | undefined, onFound: () => void) {
  const { quietApi } = useAppContext();
  const hasSession = useHasSession();
  // The id may come later than the first render, so the question waits for both the id and the
  // session. The empty fallback below only satisfies the type.
  useOnceWhen(Boolean(enterpriseId && hasSession), async () => {
    // A failed question counts as no request found. The form then stays, and somebody can still
    // ask.
    const status = await getEngagementStatus(quietApi, enterpriseId ?? '').catch(() => undefined);
    const isLinkOpen = status?.addEngagementVerificationStatus === 'PendingVerification';
    // Either sign is enough: a link that hasn't been opened yet, or an approval that is still
    // pending.
    if (isLinkOpen || status?.approvalStatus === 'Pending') onFound();
  });
}
