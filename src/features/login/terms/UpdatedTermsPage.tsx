import { Navigate } from 'react-router';
import { useHasSession } from '../../../core/session/AppContext';
import { useRouteState } from '../../../ui/navigation/useRouteState';
import type { LegalDocument } from '../api/legalDocumentCalls';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useLogout } from '../session/useLogout';
import { TermsOfServiceView } from '../shared/terms/TermsOfServiceView';
import { useAcknowledgeLegalDocument } from '../shared/terms/useAcknowledgeLegalDocument';

/** Somebody who has signed in accepts the changed terms, or is signed out again. */
export function UpdatedTermsPage() {
  const { tosData } = useRouteState<{ tosData?: LegalDocument }>();
  const hasSession = useHasSession();
  const acknowledge = useAcknowledgeLegalDocument();
  const leave = useLeaveLoginApp();
  const logOut = useLogout();

  if (!hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  // The start page finds out what there is to accept.
  if (!tosData) return <Navigate to={LoginRoutes.Main} replace />;

  async function agree(legalDocId: string) {
    await acknowledge(legalDocId);
    leave();
  }
  return (
    <TermsOfServiceView
      tosData={tosData}
      onAgree={agree}
      onDecline={() => logOut({ keepCompanyIdentifier: true })}
    />
  );
}
