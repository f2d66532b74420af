import { Navigate } from 'react-router';
import { useHasSession, useTavrinProfile } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { useSnackbarMessage } from '../../../ui/feedback/useSnackbarMessage';
import { LoginRoutes } from '../context/LoginRoutes';
import { PageProgress } from '../layout/PageProgress';
import { useOnceWhen } from '../session/useOnceWhen';
import { useEmailVerifiedRedirect } from './useEmailVerifiedRedirect';

/** The host opens this page when somebody has followed the link of a verification e-mail elsewhere. */
export function ProcessEmailVerificationPage() {
  const { emailVerificationStatus } = useTavrinProfile();
  const hasSession = useHasSession();
  const { t } = useTexts('auth');
  const showMessage = useSnackbarMessage();
  useEmailVerifiedRedirect();
  // Only the server knows what has come of the link, and it tells nobody without a session.
  useOnceWhen(!hasSession, () => showMessage('info', t('sign-in-to-see-verification')));
  if (!hasSession) return <Navigate to={LoginRoutes.Login} replace />;
  // The server may still be busy with the link.
  if (emailVerificationStatus !== 'EmailVerified') return <Navigate to={LoginRoutes.VerifyEmail} replace />;
  return <PageProgress />;
}
