import { Navigate } from 'react-router';
import { LoginRoutes } from '../context/LoginRoutes';
import { useLoginState } from '../context/LoginStateContext';
import { TwoFactorAuthenticationPage } from './TwoFactorAuthenticationPage';

/** Goes on with a sign-in that waits for a code. */
export function NewDevicePage() {
  const { interruptedLogin } = useLoginState();
  const user = interruptedLogin?.answer.user;
  if (!user) return <Navigate to={LoginRoutes.Login} replace />;
  return <TwoFactorAuthenticationPage loginResponse={{ ...interruptedLogin.answer, user }} />;
}
