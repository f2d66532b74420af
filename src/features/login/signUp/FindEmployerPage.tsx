import { useNavigate } from 'react-router';
import { useHasSession } from '../../../core/session/AppContext';
import { LoginRoutes } from '../context/LoginRoutes';
import { FindEnterprisePage } from '../enterprise/FindEnterprisePage';
import { useLeaveLoginApp } from '../session/useLeaveLoginApp';
import { useLogout } from '../session/useLogout';

/** Whoever creates a profile begins with the employer. */
export function FindEmployerPage() {
  const navigate = useNavigate();
  return (
    <FindEnterprisePage
      isAccountCreation
      onNext={() => navigate(LoginRoutes.TavrinProfileAdvert)}
      onBack={useReturnToLogin()}
    />
  );
}

/** Back to a sign-in for people of any company; to the host for whoever has signed in. */
export function useReturnToLogin() {
  const logOut = useLogout();
  const leave = useLeaveLoginApp();
  const hasSession = useHasSession();
  const navigate = useNavigate();
  return () => {
    if (hasSession) return leave();
    logOut();
    return navigate(LoginRoutes.Login);
  };
}
