import { Navigate, useNavigate } from 'react-router';
import { useAppContext, useHasSession } from '../../../core/session/AppContext';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import type { LegalDocument } from '../../person/api/legalDocumentCalls';
import { useAcknowledgeLegalDocument } from '../../person/shared/useAcknowledgeLegalDocument';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { TermsOfServiceView } from './TermsOfServiceView';

/** Somebody who has signed in accepts the changed terms. */
export function UpdatedTermsPage() {
  const { tosData } = useRouteState<{ tosData?: LegalDocument }>();
  const { getAppState } = useAppContext();
  const hasSession = useHasSession();
  const acknowledge = useAcknowledgeLegalDocument();
  const leave = useLeaveLoginApp();
  const navigate = useNavigate();

  if (!hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  // The start page finds out what there is to accept.
  if (!tosData) return <Navigate to={LoginRoutes.Main} replace />;

  async function agree(legalDocId: string) {
    await acknowledge(legalDocId);
    if (lacksProfile()) navigate(LoginRoutes.TavrinProfileAdvert, { replace: true });
    else leave();
  }

  /** Whoever is new at the current employer and has no personal profile yet is offered one. */
  function lacksProfile() {
    const { profile, employments = [], enterpriseData } = getAppState();
    if (profile?.isProfileEmployeeOwned) return false;
    const name = enterpriseData?.name?.toLowerCase();
    const current = employments.find(({ enterprise }) => enterprise?.name?.toLowerCase() === name);
    return current?.requiresOnboarding;
  }
  return (
    <TermsOfServiceView
      tosData={tosData}
      onAgree={agree}
      onDecline={() => navigate(LoginRoutes.TosDeclined)}
    />
  );
}
