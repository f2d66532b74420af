import { Navigate } from 'react-router';
import { useHasSession, useTavrinProfile } from '../../../core/session/AppContext';
import { LoginRoutes } from '../context/LoginRoutes';
import { PageProgress } from '../layout/PageProgress';
import { useEmailVerifiedRedirect } from './useEmailVerifiedRedirect';

/** Where the host enters once a link has been followed elsewhere. */
export function ProcessEmailVerificationPage() {
  const { emailVerificationStatus } = useTavrinProfile();
  const hasSession = useHasSession();
  useEmailVerifiedRedirect();
  if (!hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  // The server may still be busy with the link.
  if (emailVerificationStatus !== 'EmailVerified') return <Navigate to={LoginRoutes.VerifyEmail} replace />;
  return <PageProgress />;
}
