import { useNavigate } from 'react-router';
import { LoginRoutes } from '../context/LoginRoutes';
import { FindEnterprisePage } from '../enterprise/FindEnterprisePage';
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

/** Back to a sign-in for people of any company. */
export function useReturnToLogin() {
  const logOut = useLogout();
  const navigate = useNavigate();
  return () => {
    logOut();
    navigate(LoginRoutes.Login);
  };
}
