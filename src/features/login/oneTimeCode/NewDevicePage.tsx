import { Navigate } from 'react-router';
import { useHasSession } from '../../../core/session/AppContext';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { TwoFactorAuthenticationPage } from './TwoFactorAuthenticationPage';

/** Goes on with a sign-in that waits for a code, or with the change of somebody who has signed in. */
export function NewDevicePage() {
  const { answer = {} } = useLoginState().interruptedLogin ?? {};
  const hasSession = useHasSession();
  const { user, isOtpSentForTrustedDevice } = answer;
  if (!user || !(isOtpSentForTrustedDevice || hasSession)) return <Navigate to={LoginRoutes.Login} replace />;
  return <TwoFactorAuthenticationPage loginResponse={{ ...answer, user }} />;
}
